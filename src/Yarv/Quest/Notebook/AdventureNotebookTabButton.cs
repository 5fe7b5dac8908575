using Engine;

namespace Yarv;

/// <summary>One of several lists. The one that is shown stands out.</summary>
public sealed class AdventureNotebookTabButton : Component
{
    [Stored] public YarvButton Button;

    /// <summary>Lies on the button while its list is shown.</summary>
    [Stored] public SceneObject Bg;

    public void SetEnable(bool isEnable)
    {
        Bg.Active = isEnable;
        Button.Enabled = !isEnable;
    }
}

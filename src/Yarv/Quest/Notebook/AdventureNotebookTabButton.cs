using Engine;

namespace Yarv;

/// <summary>One of several lists. The one that is shown stands out.</summary>
public sealed class AdventureNotebookTabButton : Component
{
    [Stored] public YarvButton Button;

    /// <summary>Lies on the button while its list is shown.</summary>
    [Stored] public SceneObject Bg;

    [Stored] public Label BadgeNum;

    public void SetEnable(bool isEnable)
    {
        Bg.Active = isEnable;
        Button.Enabled = !isEnable;
    }

    /// <summary>Hidden below 1.</summary>
    public void SetBadgeNum(int num)
    {
        BadgeNum.Transform.Parent!.Object.Active = num > 0;
        BadgeNum.Text = num > 99 ? "99+" : num.ToString();
    }
}

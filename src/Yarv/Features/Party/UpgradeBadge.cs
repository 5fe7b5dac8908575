using Engine;

namespace Yarv;

/// <summary>How far a piece has grown. What hasn't grown at all has no badge.</summary>
public sealed class UpgradeBadge : Component
{
    [Stored] public Label UpgradeLevelText;

    public void SetLevel(int level)
    {
        Object.Active = level > 0;
        UpgradeLevelText.Text = level.ToString();
    }
}

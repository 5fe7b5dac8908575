using Engine;

namespace Yarv;

public sealed class AchievementRow : Component
{
    /// <summary>As the game service calls it.</summary>
    [Stored] public string Achievement = "";

    /// <summary>What tells of the deed; pale until it is done.</summary>
    [Stored] public AlphaGroup Deed;

    [Stored] public SceneObject Stamp;

    public void Show(bool isDone) => (Stamp.Active, Deed.Alpha) = (isDone, isDone ? 1 : 0.45f);
}

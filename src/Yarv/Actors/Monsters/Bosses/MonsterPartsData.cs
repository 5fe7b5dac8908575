using Engine;

namespace Yarv;

/// <summary>A place on a boss's body for an enemy of its own.</summary>
public sealed class MonsterPartsData
{
    /// <summary>Fits enemies whose base character has this as birth place.</summary>
    [Stored] public int PartsId;

    /// <summary>Where the enemy sits. Without it the part is only struck and seen.</summary>
    [Stored] public SceneObject? ParentObject;

    /// <summary>The boss's colliders that belong to the part.</summary>
    [Stored] public BoxCollider2D[] CollisionObject = [];

    /// <summary>Is marked when the boss is introduced.</summary>
    [Stored] public bool BreakPoint;

    /// <summary>Who sits there; none for an empty place.</summary>
    public MonsterPartsBase? PartsObject { get; set; }

    /// <summary>As its boss keeps it.</summary>
    public bool IsVisible { get; set; }
}

namespace Yarv;

/// <summary>Monsters that can do the same things in the same order.</summary>
public enum MonsterKind
{
    Orc,
    Soldier,
    Land,
    Small,
    Raccoon,
    Shoot,
    Heavytle,
    Mushroom,
    Hyades,
    Magician,
    Float,
    FlyInsect,
    Rabbit,
    Element,
    WallBird,

    /// <summary>The boss with a horn.</summary>
    Boss,

    BigFace,
    Golem,
    BossElement,

    /// <summary>Parts of others, which do nothing but die.</summary>
    Parts,

    /// <summary>Parts that attack by themselves.</summary>
    AttackingParts,
}

namespace Yarv;

/// <summary>Whether somebody can have a food now, or why not.</summary>
public enum UseFoodStatus
{
    Usable = 0,

    /// <summary>The player's character would be more than full.</summary>
    OverHungerPoint = 1,

    /// <summary>There is nothing to restore.</summary>
    NoEffect = 2,

    /// <summary>The ground lies between giver and receiver.</summary>
    PreventWall = 3,

    /// <summary>Only what restores HP can be handed over.</summary>
    NoHealHp = 4,

    Dying = 5,

    /// <summary>Food for the whole party stays in the party.</summary>
    UnusableToOther = 6,

    Undefined = 7,
}

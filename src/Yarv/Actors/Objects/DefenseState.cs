namespace Yarv;

/// <summary>How somebody meets hits at the moment.</summary>
public enum DefenseState
{
    None,
    Guard,

    /// <summary>Hits land and do nothing.</summary>
    Invincible,

    /// <summary>Hits cost hit points and nothing else.</summary>
    NoReaction,

    /// <summary>Only heals and the special attacks of enemies land.</summary>
    AvoidDamage,

    /// <summary>Nothing lands, not even a heal.</summary>
    NoHit,

    /// <summary>Hits cost half.</summary>
    Counter,
}

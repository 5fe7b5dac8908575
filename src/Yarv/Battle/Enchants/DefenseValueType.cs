namespace Yarv;

/// <summary>What a character's enchants may improve about its defence.</summary>
public enum DefenseValueType
{
    /// <summary>Seconds of a roll in which nothing hits.</summary>
    RollNoHitTime = 1,

    /// <summary>Seconds after a hit in which nothing else hits.</summary>
    OnDamagedNoHitTime = 2,

    /// <summary>In percent, for guarding player characters.</summary>
    GuardCutDamageRatio = 3,
}

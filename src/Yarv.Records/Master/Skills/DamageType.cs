namespace Yarv.WebAPI.Model;

/// <summary>How the factor of a hit is meant.</summary>
[ModelEnum]
public enum DamageType
{
    /// <summary>The damage itself.</summary>
    Value = 0,

    /// <summary>In percent.</summary>
    Rate = 1,

    /// <summary>In place of the attacker's attack.</summary>
    FixAtk = 2,
}

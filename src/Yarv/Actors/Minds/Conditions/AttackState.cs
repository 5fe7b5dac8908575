namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The special attack that is due.</summary>
public enum AttackState
{
    None,

    /// <summary>Behind an armour that the players may break.</summary>
    Dps,

    /// <summary>On everybody.</summary>
    All,
}

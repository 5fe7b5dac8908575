namespace Yarv.WebAPI.Model;

/// <summary>When an effect works. The argument beside it is a percentage, a state, a group of enchants or a level.</summary>
public enum EffectiveCondType
{
    Always = 0,

    /// <summary>Hit points at or below a percentage.</summary>
    HpLess = 1,

    /// <summary>Hit points at or above a percentage.</summary>
    HpGreater = 2,

    CharacterState = 3,
    EnableEnchantGroup = 4,
    DisableEnchantGroup = 5,

    /// <summary>Skill points at or below a percentage.</summary>
    SpLess = 6,

    /// <summary>Skill points at or above a percentage.</summary>
    SpGreater = 7,

    PartyLevel = 101,
}

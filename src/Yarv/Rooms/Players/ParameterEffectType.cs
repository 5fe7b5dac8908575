namespace Yarv.MMO.Room.API;

/// <summary>What has changed a character's values, as the room tells it.</summary>
public enum ParameterEffectType
{
    None = 0,
    DamageData = 1,
    HealData = 2,
    SpDamageData = 3,
    SpHealData = 4,
}

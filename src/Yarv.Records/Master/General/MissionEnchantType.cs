namespace Yarv.WebAPI.Model;

/// <summary>The stat that a title raises.</summary>
[ModelEnum]
public enum MissionEnchantType
{
    None = 0,
    Hp = 1,
    Sp = 2,
    Atk = 3,
    Def = 4,
}

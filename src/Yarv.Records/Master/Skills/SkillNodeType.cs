namespace Yarv.WebAPI.Model;

/// <summary>What a node of a skill tree grants.</summary>
[ModelEnum]
public enum SkillNodeType
{
    Hp = 1,
    Sp = 2,
    Atk = 3,
    Def = 4,
    Mag = 5,
    RegFire = 11,
    RegWater = 12,
    RegWood = 13,
    RegLight = 14,
    RegDark = 15,
    SkillUnlock = 100,
}

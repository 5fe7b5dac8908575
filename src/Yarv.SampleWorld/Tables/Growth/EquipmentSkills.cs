using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Skills in equipment, each in two levels. A piece brings some of its own; the others it releases as it grows.</summary>
static class EquipmentSkills
{
    /// <summary>As many are released by growth.</summary>
    public const int Released = 2;

    public const int Edge = 1;
    public const int Shell = 2;
    public const int Heart = 3;

    public static IReadOnlyList<MasterEquipmentSkillGroup> Rows =>
    [
        Level(Edge, 1, BaseParamType.Atk, 300),
        Level(Edge, 2, BaseParamType.Atk, 600),
        Level(Shell, 1, BaseParamType.Def, 300),
        Level(Shell, 2, BaseParamType.Def, 600),
        Level(Heart, 1, BaseParamType.Hp, 300),
        Level(Heart, 2, BaseParamType.Hp, 600),
    ];

    /// <param name="own">How many of them the piece has from the start.</param>
    public static MasterEquipment WithSkills(this MasterEquipment piece, int own, int first, int second = 0, int third = 0)
    {
        piece.DefaultEquipmentSkillGroup = own;
        (piece.EquipmentSkillGroupId1, piece.EquipmentSkillGroupId2, piece.EquipmentSkillGroupId3) = (first, second, third);
        (piece.EquipmentSkillLevel1, piece.EquipmentSkillLevel2, piece.EquipmentSkillLevel3) = (1, int.Sign(second), int.Sign(third));
        return piece;
    }

    static MasterEquipmentSkillGroup Level(int group, int level, BaseParamType stat, int share) => new()
    {
        Id = group * 100 + level, GroupId = group, Level = level, EnchantEffectId = EnchantEffects.Percent(stat), EnchantEffectArg = share,
    };
}

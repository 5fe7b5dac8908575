using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Skills in equipment. Weapon, hat and clothes add up to three levels. A piece brings some of its own; the others it releases as it grows.
/// </summary>
static class EquipmentSkills
{
    /// <summary>As many are released by growth.</summary>
    public const int Released = 2;

    public const int Edge = 1;
    public const int Shell = 2;
    public const int Heart = 3;

    public static IReadOnlyList<MasterEquipmentSkillGroup> Rows =>
        [.. Levels(Edge, BaseParamType.Atk), .. Levels(Shell, BaseParamType.Def), .. Levels(Heart, BaseParamType.Hp)];

    /// <param name="own">How many of them the piece has from the start.</param>
    public static MasterEquipment WithSkills(this MasterEquipment piece, int own, int first, int second = 0, int third = 0)
    {
        piece.DefaultEquipmentSkillGroup = own;
        (piece.EquipmentSkillGroupId1, piece.EquipmentSkillGroupId2, piece.EquipmentSkillGroupId3) = (first, second, third);
        (piece.EquipmentSkillLevel1, piece.EquipmentSkillLevel2, piece.EquipmentSkillLevel3) = (1, int.Sign(second), int.Sign(third));
        return piece;
    }

    static IEnumerable<MasterEquipmentSkillGroup> Levels(int group, BaseParamType stat) => Enumerable.Range(1, 3).Select(level => new MasterEquipmentSkillGroup
    {
        Id = group * 100 + level, GroupId = group, Level = level, EnchantEffectId = EnchantEffects.Percent(stat), EnchantEffectArg = 300 * level,
    });
}

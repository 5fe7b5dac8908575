using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Skills that the masters' pieces bring, each in two levels.</summary>
static class EquipmentSkills
{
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

    static MasterEquipmentSkillGroup Level(int group, int level, BaseParamType stat, int share) => new()
    {
        Id = group * 100 + level, GroupId = group, Level = level, EnchantEffectId = EnchantEffects.Percent(stat), EnchantEffectArg = share,
    };
}

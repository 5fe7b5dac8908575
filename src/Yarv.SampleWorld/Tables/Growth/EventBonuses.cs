using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What some pieces do while their event lasts. Of several that do the same the strongest counts.</summary>
static class EventBonuses
{
    /// <summary>The school festival. The machine that takes its medals has the same number.</summary>
    public const int Festival = 1;

    public const int Crown = 1;
    public const int Costume = 2;

    public static IReadOnlyList<MasterBonusGroup> Rows =>
    [
        Bonus(Crown, EnchantEffects.Slaying, 2000, "ダメージ +20%"),
        Bonus(Costume, EnchantEffects.Percent(BaseParamType.Def), 2000, "まもり +20%"),
    ];

    static MasterBonusGroup Bonus(int group, int effect, int share, string desc) =>
        new() { Id = group, GroupId = group, EnchantEffectId = effect, EnchantEffectArg = share, Desc = desc };
}

/*
 * Turns a table of foods into rows that restore HP, SP and hunger, and into icons under the same
 * ids. A food may also carry one enchantment for a time, and the feast alone works on the whole
 * party.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the pupils eat on the way. HP and SP are points.</summary>
static class Foods
{
    public const int Onigiri = 800000101;
    public const int Feast = 800000201;
    public const int NoodleBread = 801000101;
    public const int MelonBread = 801000201;
    public const int Croquette = 804000101;
    public const int Pudding = 805000101;
    public const int Candy = 805000201;
    public const int Milk = 806000101;
    public const int VioletInk = 806000201;

    /// <summary>
    /// Descriptions repeat the healing values in words, so a changed number needs a changed text:
    /// Hp 120 stands as "HPを120回復" for the onigiri. An Enchant of 0 means none. The feast's Hp of
    /// 50 is a percentage, hence "half" in its text.
    /// </summary>
    static readonly (int Id, string Picture, string Name, string Desc, int Hunger, int Hp, int Sp, int Enchant, int Sell)[] All =
    [
        (Onigiri, "onigiri", "おにぎり", "HPを120回復。具は、たべてからのおたのしみ。", 20, 120, 0, 0, 10),
        (NoodleBread, "noodle_bread", "焼きそばパン", "HPを250回復。売店の一番人気。", 35, 250, 0, 0, 25),
        (MelonBread, "melon_bread", "メロンパン", "HPを150回復。しばらく、まもりが上がる。", 30, 150, 0, Enchants.DefenceUp, 30),
        (Croquette, "croquette", "コロッケ", "HPを150回復。しばらく、こうげきが上がる。", 30, 150, 0, Enchants.AttackUp, 30),
        (Pudding, "pudding", "プリン", "HPとSPを100回復。さいごの一こは、ジャンケンで。", 15, 100, 100, 0, 40),
        (Candy, "candy", "あめ玉", "HPを40回復。ポケットに一つ。", 5, 40, 0, 0, 4),
        (Milk, "milk", "げんきミルク", "HPを60回復。すこしずつ元気が出る。", 10, 60, 0, Enchants.Regeneration, 20),
        (Feast, "feast", "運動会のお重", "みんなのHPを半分回復。においで、たおれた子も起きる。", 50, 50, 0, 0, 80),
        (VioletInk, "ink", "すみれインク", "SPを150回復。のみものです。ほんとうです。", 10, 0, 150, 0, 25),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => All.Select(food => (food.Id, food.Picture));

    /// <summary>
    /// Enchant decides two fields together: melon bread gets one FoodEffect and an EffectTime of
    /// 60, while a rice ball gets an empty list and 0. The three recovery flags hang on the feast's
    /// id, so another food for the whole party needs its own id added to each.
    /// </summary>
    public static IEnumerable<MasterFood> Rows => All.Select(food => new MasterFood
    {
        Id = food.Id,
        Name = food.Name,
        Category = ItemIds.Category(food.Id),
        Type = ItemIds.Kind(food.Id),
        Desc = food.Desc,
        HungryPoint = food.Hunger,
        Sell = food.Sell,
        IsSell = true,
        RecoverHpVal = food.Hp,
        RecoverSpVal = food.Sp,
        FoodEffects = food.Enchant == 0 ? [] : [new FoodEffect { EnchantId = food.Enchant }],
        EffectTime = food.Enchant == 0 ? 0 : 60,
        IconId = food.Id,

        // For the whole party, and in percent.
        IsRecoveryAll = food.Id == Feast,
        IsRecoveryDead = food.Id == Feast,
        IsRecoveryRate = food.Id == Feast,
    });
}

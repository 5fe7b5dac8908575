/*
 * Builds the rows of all abilities from a few templates: Combo, SuperSkill and Passive fill a
 * whole row, while Collecting, WhenWeak and Immune take one from Passive and alter it before
 * handing it on. Super skills draw their names, descriptions and skill ids from PupilSkills, so
 * that ability and attack agree. Ids are more than names here: Special computes them from the
 * weapon type, and Passive reads its icon out of them.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Abilities grow with use. The final attack of a weapon needs all steps of its combo. Neighbouring ids count as stages of one
/// ability when their effects are the same.
/// </summary>
static class Abilities
{
    // The screen of new abilities presents these two.
    public const int SwordCombo = 11100101;
    public const int GloveCombo = 11200101;

    public const int ScissorsCombo = 11300101;
    public const int SpearCombo = 11400101;
    public const int RodCombo = 11600101;

    // Super skills for any weapon.
    public const int PaperStorm = 13900101;
    /// <summary>
    /// Has the same effect as PaperStorm, so the two ids must not be neighbours, or they would
    /// count as stages of one ability.
    /// </summary>
    public const int DeepBreath = 13900201;

    /// <summary>
    /// The hundreds digit of a passive ability's id chooses its icon, 10 + id / 100 % 10: 12000101
    /// gives 11, and 12000601 gives 16. Renumbering one changes its picture.
    /// </summary>
    public const int Healthy = 12000101;
    public const int Strong = 12000201;
    public const int Sturdy = 12000301;
    public const int Focused = 12000401;
    public const int Collector = 12000501;
    /// <summary>
    /// The one ability whose growth is negative, as it lowers a cost.
    /// </summary>
    public const int Thrifty = 12000601;

    // One for each pupil alone.
    public const int Tenacious = 14000101;
    public const int LastSpurt = 14000201;
    public const int Gourmet = 14000801;
    public const int Steady = 14000301;

    // Those of jobs.
    public const int CleanCut = 15000201;
    /// <summary>
    /// The same effect as Focused, and by its digit 4 the same icon, 14, but it grows by 150
    /// instead of 100. CleanCut stands in the same way to Strong.
    /// </summary>
    public const int LegWork = 15000401;

    /// <summary>
    /// Made anew at each reading, so a change to a returned row does not last. The bow has no combo
    /// here, yet it gets its super skill, as Specials covers all six types.
    /// </summary>
    public static IReadOnlyList<MasterAbility> Rows =>
    [
        Combo(SwordCombo, "じょうぎ名人", WeaponType.Sword),
        Combo(GloveCombo, "ゴムパンチ", WeaponType.Glove),
        Combo(ScissorsCombo, "チョキチョキ", WeaponType.LargeSword),
        Combo(SpearCombo, "えんぴつづき", WeaponType.Spear),
        Combo(RodCombo, "ふでのまい", WeaponType.Rod),
        .. PupilSkills.Specials.Select(special => SuperSkill(
            Special(special.Key), special.Value.Name, special.Value.Desc, PupilSkills.Id(special.Key, 8), special.Key, (int)special.Key)),
        SuperSkill(PaperStorm, PupilSkills.PaperStorm, 17),
        SuperSkill(DeepBreath, PupilSkills.DeepBreath, 11),
        Passive(Healthy, AbilityType.Battle, "皆勤賞", "HPが上がる", EnchantEffects.Percent(BaseParamType.Hp), 100),
        Passive(Strong, AbilityType.Battle, "うできき", "こうげきが上がる", EnchantEffects.Percent(BaseParamType.Atk), 100),
        Passive(Sturdy, AbilityType.Battle, "うけみ上手", "まもりが上がる", EnchantEffects.Percent(BaseParamType.Def), 100),
        Passive(Focused, AbilityType.Battle, "集中力", "SPが上がる", EnchantEffects.Percent(BaseParamType.Sp), 100),
        Collecting(),
        Passive(CleanCut, AbilityType.Job, "切り口の美学", "こうげきが上がる", EnchantEffects.Percent(BaseParamType.Atk), 150),
        Passive(LegWork, AbilityType.Job, "足でかせぐ", "SPが上がる", EnchantEffects.Percent(BaseParamType.Sp), 150),
        Passive(Thrifty, AbilityType.Life, "せつやく家", "わざにつかうSPがへる", EnchantEffects.Thrift, -400),
        Passive(Tenacious, AbilityType.UniqueBattle, "なみだの皆勤", "たおれそうなとき、ふんばることがある", EnchantEffects.Guts, 500),
        WhenWeak(),
        Passive(Gourmet, AbilityType.UniqueLife, "あじわい上手", "ごはんでよけいに元気になる", EnchantEffects.Digestion, 600),
        Immune(Steady, "どっしり", "目がまわらない", EnchantEffects.Balance),
    ];

    /// <summary>A combo of three ground attacks is open from the first level on. The value is the number of open steps and one more.</summary>
    public static IReadOnlyList<MasterAbilityFrequency> Frequencies =>
        [new() { Id = 1, AbilityId = 3, AbilityLevel = 1, Frequency = 4 }];

    /// <summary>The super skill of a weapon.</summary>
    public static int Special(WeaponType weapon) => 13000101 + (int)weapon * 100_000;

    /// <summary>
    /// For skills that go with any weapon: the texts come from ForAnyWeapon, which throws if the
    /// skill is missing there, and WeaponType.None stands as the condition.
    /// </summary>
    static MasterAbility SuperSkill(int id, int skill, int icon) =>
        SuperSkill(id, PupilSkills.ForAnyWeapon[skill].Name, PupilSkills.ForAnyWeapon[skill].Desc, skill, WeaponType.None, icon);

    /// <summary>
    /// There is a single level, so only Exp1 is filled.
    /// </summary>
    static MasterAbility SuperSkill(int id, string name, string effect, int skill, WeaponType weapon, int icon) => new()
    {
        Id = id,
        Name = name,
        Kind = 1,
        Type = (int)AbilityType.UniqueBattle,
        MaxLevel = 1,
        EnchantEffectId1 = EnchantEffects.Percent(BaseParamType.Sp),     // without a value: the skill is all
        SuperSkillId = skill,
        AbilityEnabledCondId1 = (int)weapon,
        GainExpTypeDesc = "はじめから、いちばん強い技です。",
        EffectCondDesc = effect,
        Exp1 = 1,
        IconId = icon,
    };

    /// <summary>
    /// Effects two and three start from an offset and grow by 100, while the combo effect itself
    /// gets no numbers in this row. The doubled backslash in the description hands on a backslash
    /// and an n as two characters, not a line break.
    /// </summary>
    static MasterAbility Combo(int id, string name, WeaponType weapon) => new()
    {
        Id = id,
        Name = name,
        Type = (int)AbilityType.Battle,
        MaxLevel = 5,
        EnchantEffectId1 = EnchantEffects.GroundCombo,
        EnchantEffectId2 = EnchantEffects.Percent(BaseParamType.Atk),
        EnchantEffectArgOffset2 = 200,
        EnchantEffectArg2 = 100,
        EnchantEffectId3 = EnchantEffects.Critical,
        EnchantEffectArgOffset3 = 900,
        EnchantEffectArg3 = 100,
        AbilityEnabledCondId1 = (int)weapon,
        GainExpTypeDesc = "モンスターをたおす",
        EffectCondDesc = "三回つづけてこうげきできる。\\nこうげきが上がり、会心の一げきも出る。",
        Exp1 = 1,
        Exp2 = 60,
        Exp3 = 150,
        Exp4 = 300,
        Exp5 = 600,
        IconId = (int)weapon,
    };

    static MasterAbility Collecting()
    {
        const int growth = 500;
        // Passive fills the first effect only, here for felling plants. The next lines add mining
        // and fishing with the same growth, so that all three kinds quicken alike.
        var ability = Passive(Collector, AbilityType.Life, "ひろいもの王", "さいしゅうとつりが早くなる", EnchantEffects.Collecting(CollectionType.PlantFelling), growth);
        (ability.EnchantEffectId2, ability.EnchantEffectId3) = (EnchantEffects.Collecting(CollectionType.MetalMining), EnchantEffects.Collecting(CollectionType.Fishing));
        (ability.EnchantEffectArgOffset2, ability.EnchantEffectArg2) = (ability.EnchantEffectArgOffset3, ability.EnchantEffectArg3) = (growth, growth);
        return ability;
    }

    static MasterAbility WhenWeak()
    {
        // Passive knows no conditions, so the limit on hit points is set afterwards. Its 30 is
        // also written out in the description, and the two have to change together.
        var ability = Passive(
            LastSpurt, AbilityType.UniqueBattle, "ゴール前ダッシュ", "HPが30％以下のとき、こうげきが上がる", EnchantEffects.Percent(BaseParamType.Atk), 500);
        (ability.AbilityEffectiveCondId, ability.AbilityEffectiveCondArg) = ((int)EffectiveCondType.HpLess, 30);
        return ability;
    }

    /// <summary>
    /// For effects that are either there or not: the growth is 0, so further levels would add
    /// nothing.
    /// </summary>
    static MasterAbility Immune(int id, string name, string effect, int effectId)
    {
        var ability = Passive(id, AbilityType.UniqueBattle, name, effect, effectId, 0);
        // Passive has set five levels. Its thresholds Exp2 to Exp5 stay in the row, beyond this
        // one level.
        ability.MaxLevel = 1;
        return ability;
    }

    /// <param name="growth">Added with every level.</param>
    static MasterAbility Passive(int id, AbilityType type, string name, string effect, int effectId, int growth) => new()
    {
        Id = id,
        Name = name,
        Type = (int)type,
        MaxLevel = 5,
        EnchantEffectId1 = effectId,
        EnchantEffectArgOffset1 = growth,
        EnchantEffectArg1 = growth,
        GainExpTypeDesc = "モンスターをたおす",
        EffectCondDesc = effect,
        Exp1 = 30,
        Exp2 = 80,
        Exp3 = 160,
        Exp4 = 300,
        Exp5 = 500,
        IconId = 10 + id / 100 % 10,
    };
}

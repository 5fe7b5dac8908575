/*
 * Gathers every monster attack into one list and turns each into three rows: a skill, the
 * rectangle in which it looks for targets, and a hit. Ids tie them together: skill and range bear
 * the attack's id, and the hit ten times that, which is also what BulletOf gives for a shot.
 * Enemies get their skills through Of, asked with their Model, so the left arm 2913 uses those of
 * 2912. Rows, Ranges and Hits all walk All, so an attack added there gets its three rows at once.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The rows of what monsters do. A skill's id is the monster's × 10 and a number from 1.</summary>
static class MonsterSkills
{
    /// <summary>Of ordinary blows, however much they hurt.</summary>
    const int StrongestPush = 120;

    /// <summary>
    /// An attack's number has to stay below 10. An eleventh of monster 2911 would get the id 29121,
    /// which is the first of 2912, and PlaceOf, which divides by 10, would look under the wrong
    /// monster. The order within a monster counts as well, as Of and PlaceOf keep it.
    /// </summary>
    public static readonly IReadOnlyList<MonsterSkill> All =
    [
        .. MonsterKind.All.SelectMany(static kind => kind.Skills),

        // The beasts that try out their kinds.
        new(Beasts.Golem, 1, "はんこのおてほん", 100, 450, 600) { Height = 900 },
        new(Beasts.Golem, 2, "ランプのむね", 70, 1500, 600) { Height = 900, Bullet = new(Speed: 700, Life: 1300, Cues.Wand, "effect/light", Size: 0.8f) { IsBeam = true } },
        new(Beasts.Golem, 3, "おとどけもの", 200, 1600, 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Beasts.Golem, 4, "うでの注文", 0, 1600),
        new(Beasts.Arm, 1, "うでのおとどけ", 120, 1600) { Height = 1600 },
        new(Beasts.UpperArm, 1, "うでのおとどけ", 120, 1600) { Height = 1600 },
        new(Beasts.Dragon, 1, "ツノつき", 90, 350, 600) { Height = 900, Effect = EffectType.Blow, IsAround = true },
        new(Beasts.Dragon, 2, "とびこし", 100, 1500, 600) { Height = 900, Effect = EffectType.Down, IsAround = true },
        new(Beasts.Dragon, 3, "ツノのつけかえ", 65, 450, 600) { Height = 900, IsAround = true },
        new(Beasts.Bow, 1, "ひらひら", 0, 100),
        new(Beasts.Ribbon, 1, "ひらひら", 0, 100),
        new(Beasts.Star, 1, "かけら、いけ", 0, 1500) { Height = 1600, IsAround = true },
        new(Beasts.Star, 2, "ながれぼし", 200, 1600, 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Beasts.Star, 3, "かけら、こい", 30, 1600, 600) { Effect = EffectType.Blow },
        new(Beasts.Bit, 1, "ちかちか", 60, 1000),
        new(Beasts.Bit, 2, "火のつぶ", 35, 1200),
        new(Beasts.Bit, 3, "水のつぶ", 35, 1200),
        new(Beasts.Bit, 4, "木のつぶ", 35, 1200),
        new(Beasts.Witch, 1, "ハコうつり", 80, 1500) { Height = 1600 },
        new(Beasts.Witch, 2, "よびだし", 0, 1500) { Height = 1600 },
        new(Beasts.Witch, 3, "まんなかへ", 80, 1500) { Height = 1600 },
        new(Beasts.Lantern, 1, "ひのたま", 70, 900) { Height = 900, Enchant = Enchants.Scorched },
        new(Beasts.Lantern, 2, "ゆらり", 70, 900) { Height = 900 },
        new(Beasts.Wizard, 1, "ちゅうがえり", 90, 500) { Height = 900 },
        new(Beasts.Jumper, 1, "ふみつけ", 90, 900) { Height = 900 },
        new(Beasts.Bird, 1, "つつき", 90, 700) { Height = 1200 },
        new(Beasts.Bird, 2, "あなから", 40, 1200) { Height = 1200, IsOfThings = true },
    ];

    /// <summary>
    /// Charged attacks differ in type and carry a description that calls on players to stop them;
    /// the others have an empty one.
    /// </summary>
    public static IEnumerable<MasterSkill> Rows => All.Select(attack => new MasterSkill
    {
        Id = attack.Id,
        Name = attack.Name,
        Desc = attack.IsCharged ? $"こうげきして{attack.Name}を止めよう！" : "",
        CharaId = attack.Monster,
        Type = (int)(attack.IsCharged ? SkillType.EnemySpecialAttack : SkillType.EnemyAttack),
        ActionId = attack.Id,
        RangeId = attack.Id,
        CastTime = attack.CastTime,
    });

    /// <summary>
    /// An attack to all sides is centred on the monster and twice its reach wide: the dragon's
    /// first, with 350, gets offset 0 and width 700. The golem's first, with 450, gets offset 225
    /// and width 450.
    /// </summary>
    public static IEnumerable<MasterSkillRange> Ranges =>
        All.Select(attack => attack.IsAround
            ? SkillRanges.Area(attack.Id, 0, 2 * attack.Reach, attack.Height)
            : SkillRanges.Area(attack.Id, attack.Reach / 2, attack.Reach, attack.Height));

    /// <summary>
    /// Only the stagger is capped, not the damage: the golem's charge of power 200 keeps the factor
    /// 200 but staggers with 120. A reach of exactly 500 still counts as short.
    /// </summary>
    public static IEnumerable<MasterHit> Hits => All.Select(attack => new MasterHit
    {
        Id = attack.Id * 10,
        SkillId = attack.Id,
        Target = AttackTarget.Enemy,
        DamageType = attack.IsOfThings ? DamageType.Value : DamageType.Rate,
        AtkFactor = attack.Power,
        OverElement = true,
        Effect = attack.Effect,
        Enchant = attack.Enchant,
        EnchantValue = attack.Chance,
        Stagger = Math.Min(attack.Power, StrongestPush),
        HitBack = attack.IsCharged ? 100 : 0,
        DistanceType = (int)(attack.Reach > 500 ? DistanceType.Long : DistanceType.Short),
    });

    /// <summary>What a monster's skill shoots.</summary>
    /// <param name="number">Of the skill, from 1.</param>
    public static int BulletOf(int monster, int number = 1) => (monster * 10 + number) * 10;

    /// <summary>Where a skill stands among those of its monster.</summary>
    public static int PlaceOf(int skill) => Of(skill / 10).IndexOf(skill);

    /// <summary>
    /// In the order of All, and empty for a number without skills of its own, such as 2913.
    /// </summary>
    public static List<int> Of(int monster) => [.. All.Where(attack => attack.Monster == monster).Select(attack => attack.Id)];
}

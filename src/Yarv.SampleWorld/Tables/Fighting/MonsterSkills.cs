using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What monsters do. A skill's id is the monster's × 10 and a number from 1.</summary>
static class MonsterSkills
{
    /// <summary>Of ordinary blows, however much they hurt.</summary>
    const int StrongestPush = 120;

    /// <param name="Power">In percent of the attack.</param>
    /// <param name="Reach">In hundredths of a unit, as far as the blow itself goes: until then the monster runs up.</param>
    sealed record Attack(int Monster, int Number, string Name, int Power, int Reach, int CastTime = 300)
    {
        public int Id => Monster * 10 + Number;
        /// <summary>In hundredths of a unit, too.</summary>
        public int Height { get; init; } = 400;

        public int Enchant { get; init; }

        /// <summary>Of the ailment, in percent, for whoever has no resistance.</summary>
        public int Chance { get; init; } = 40;

        /// <summary>What becomes of a player whom it hits. Light blows don't stop anybody.</summary>
        public EffectType Effect { get; init; } = Power < 100 ? EffectType.None : EffectType.Stagger;

        public bool IsCharged { get; init; }

        /// <summary>It comes from things, which have no strength of their own: the power is the damage itself.</summary>
        public bool IsOfThings { get; init; }
    }

    /// <summary>Who sees a great blow coming can dodge it, and has to. Light ones come with a touch, or with an ailment.</summary>
    static readonly Attack[] All =
    [
        new(Monsters.Eraser, 1, "ごしごしパンチ", 200, 250),
        new(Monsters.PinChick, 1, "ピヨたい当たり", 60, 200),
        new(Monsters.BrushTanuki, 1, "しっぽスプラッシュ", 200, 200) { Enchant = Enchants.Soaked },
        new(Monsters.StampMushroom, 1, "インクのけむり", 60, 150) { Enchant = Enchants.Poison },
        new(Monsters.BandRabbit, 1, "びよーんキック", 200, 300) { Effect = EffectType.Blow },
        new(Monsters.StickyNote, 1, "目かくしペタリ", 50, 130) { Enchant = Enchants.Blindfold, Chance = 25 },
        new(Monsters.PaperCrow, 1, "急降下オリガミ", 170, 400),
        new(Monsters.TapeSnail, 1, "ぐるぐるプレス", 200, 170) { Effect = EffectType.Down, Enchant = Enchants.Dizzy },
        new(Monsters.GlueFrog, 1, "べたべた弾", 80, 800) { Enchant = Enchants.Glued, Chance = 25 },
        new(Monsters.SharpenerLizard, 1, "けずりダッシュ", 140, 500) { Effect = EffectType.Blow },
        new(Monsters.MaskKing, 1, "紙のベロ", 100, 620, 600) { Height = 700 },
        new(Monsters.MaskKing, 2, "花紙ふぶき", 70, 1500, 600) { Height = 700 },
        new(Monsters.MaskKing, 3, "大だんえん", 220, 1600, 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Monsters.MaskKing, 4, "大玉ゆらり", 130, 900, 600) { Height = 700, Effect = EffectType.Blow },
        new(Monsters.MaskKing, 5, "かんしゃく玉", 0, 1600, 600),
        new(Monsters.UpperFlame, 1, "上からひのこ", 70, 1200) { Height = 1600, Enchant = Enchants.Scorched },
        new(Monsters.LowerFlame, 1, "下からひのこ", 70, 1000) { Height = 800, Enchant = Enchants.Scorched },

        // The beasts that try out their kinds.
        new(Beasts.Golem, 1, "ハコずつき", 100, 450, 600) { Height = 900 },
        new(Beasts.Golem, 2, "ランプのむね", 60, 1500, 600) { Height = 900 },
        new(Beasts.Golem, 3, "おとどけもの", 200, 1600, 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Beasts.Golem, 4, "うでの注文", 0, 1600),
        new(Beasts.Arm, 1, "のびるパンチ", 120, 1600) { Height = 1600 },
        new(Beasts.UpperArm, 1, "のびるパンチ", 120, 1600) { Height = 1600 },
        new(Beasts.Dragon, 1, "ツノつき", 110, 500, 600) { Height = 900, Effect = EffectType.Blow },
        new(Beasts.Dragon, 2, "とびこし", 130, 1500, 600) { Height = 900, Effect = EffectType.Down },
        new(Beasts.Dragon, 3, "ツノのつけかえ", 80, 700, 600) { Height = 900 },
        new(Beasts.Bow, 1, "ひらひら", 0, 100),
        new(Beasts.Ribbon, 1, "ひらひら", 0, 100),
        new(Beasts.Star, 1, "かけら、いけ", 0, 1500) { Height = 1600 },
        new(Beasts.Star, 2, "ながれぼし", 200, 1600, 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Beasts.Star, 3, "かけら、こい", 0, 1600),
        new(Beasts.Bit, 1, "ちかちか", 60, 1000),
        new(Beasts.Bit, 2, "火のつぶ", 60, 1200),
        new(Beasts.Bit, 3, "水のつぶ", 60, 1200),
        new(Beasts.Bit, 4, "木のつぶ", 60, 1200),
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

    public static IEnumerable<MasterSkillRange> Ranges =>
        All.Select(attack => SkillRanges.Area(attack.Id, attack.Reach / 2, attack.Reach, attack.Height));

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

    public static List<int> Of(int monster) => [.. All.Where(attack => attack.Monster == monster).Select(attack => attack.Id)];
}

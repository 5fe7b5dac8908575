using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What monsters do. A skill's id is the monster's × 10 and a number from 1.</summary>
static class MonsterSkills
{
    /// <param name="Power">In percent of the attack.</param>
    /// <param name="Reach">In hundredths of a unit, as far as the blow itself goes: until then the monster runs up.</param>
    sealed record Attack(int Monster, int Number, string Name, int Power, int Reach, int CastTime = 300)
    {
        public int Id => Monster * 10 + Number;
        public int Enchant { get; init; }
        public bool IsCharged { get; init; }
    }

    static readonly Attack[] All =
    [
        new(Monsters.Eraser, 1, "ごしごしパンチ", 100, 250),
        new(Monsters.PinChick, 1, "ピヨたい当たり", 80, 200),
        new(Monsters.BrushTanuki, 1, "しっぽスプラッシュ", 100, 200),
        new(Monsters.StampMushroom, 1, "インクのけむり", 80, 150) { Enchant = Enchants.Poison },
        new(Monsters.BandRabbit, 1, "びよーんキック", 100, 300),
        new(Monsters.StickyNote, 1, "目かくしペタリ", 70, 130),
        new(Monsters.PaperCrow, 1, "急降下オリガミ", 110, 400),
        new(Monsters.TapeSnail, 1, "ぐるぐるプレス", 120, 170),
        new(Monsters.GlueFrog, 1, "べたべた弾", 90, 800) { Enchant = Enchants.Paralysis },
        new(Monsters.SharpenerLizard, 1, "けずりダッシュ", 110, 500),
        new(Monsters.MaskKing, 1, "紙のベロ", 120, 700, 600),
        new(Monsters.MaskKing, 2, "花紙のほのお", 100, 900, 600),
        new(Monsters.MaskKing, 3, "大だんえん", 250, 1600, 5000) { IsCharged = true },
        new(Monsters.UpperFlame, 1, "上からひのこ", 60, 600),
        new(Monsters.LowerFlame, 1, "下からひのこ", 60, 600),
    ];

    public static IEnumerable<MasterSkill> Rows => All.Select(attack => new MasterSkill
    {
        Id = attack.Id,
        Name = attack.Name,
        Desc = attack.IsCharged ? "紙ふぶきがあつまっている！ こうげきして止めよう！" : "",
        CharaId = attack.Monster,
        Type = (int)(attack.IsCharged ? SkillType.EnemySpecialAttack : SkillType.EnemyAttack),
        ActionId = attack.Id,
        RangeId = attack.Id,
        CastTime = attack.CastTime,
    });

    public static IEnumerable<MasterSkillRange> Ranges =>
        All.Select(attack => SkillRanges.Area(attack.Id, attack.Reach / 2, attack.Reach, 400));

    public static IEnumerable<MasterHit> Hits => All.Select(attack => new MasterHit
    {
        Id = attack.Id * 10,
        SkillId = attack.Id,
        Target = AttackTarget.Enemy,
        DamageType = DamageType.Rate,
        AtkFactor = attack.Power,
        OverElement = true,
        Enchant = attack.Enchant,
        Stagger = attack.Power,
        HitBack = attack.IsCharged ? 100 : 0,
        DistanceType = (int)(attack.Reach > 500 ? DistanceType.Long : DistanceType.Short),
    });

    /// <summary>What the monster's first skill shoots.</summary>
    public static int BulletOf(int monster) => (monster * 10 + 1) * 10;

    public static List<int> Of(int monster) => [.. All.Where(attack => attack.Monster == monster).Select(attack => attack.Id)];
}

using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Each weapon type has the same eight attacks, numbered from its type × 100 + 1.</summary>
static class PupilSkills
{
    /// <summary>A combo ends with a throw, whatever was thrown before. Other values are drawn by lot.</summary>
    const int AlwaysThrows = -1;

    /// <summary>In milliseconds. The pupil gathers strength until the picture that announces the blow is on its way out.</summary>
    const int CutInTime = 1200;

    /// <summary>A special blow for any weapon: whoever stands around is hit, and stunned.</summary>
    public const int PaperStorm = 91001;

    /// <summary>For any weapon, too: it heals the pupil, the party, and friends who stand around.</summary>
    public const int DeepBreath = 91002;

    const int StormReach = 1100;

    /// <summary>In percent of the hit points.</summary>
    const int BreathHeals = 35;

    /// <param name="Power">In percent of the attack.</param>
    /// <param name="Reach">In hundredths of a unit.</param>
    sealed record Attack(int Number, string Name, SkillType Type, int Power, int Reach, int Voice, int Sp = 0);

    static readonly Attack[] Strikes =
    [
        new(1, "一手め", SkillType.NormalAttackGround, 100, 320, 1),
        new(2, "二手め", SkillType.NormalAttackGround, 110, 320, 2),
        new(3, "三手め", SkillType.NormalAttackGround, 140, 360, 3),
        new(4, "空中", SkillType.NormalAttackAerial, 100, 320, 1),
        new(5, "急降下", SkillType.NormalAttackDive, 130, 300, 2),
        new(6, "ころがり", SkillType.RollingAttack, 120, 360, 2, 20),
        new(7, "しあげ", SkillType.FinalAttack, 220, 420, 3),
    ];

    /// <summary>Names of up to six letters fit the cards of abilities.</summary>
    public static readonly IReadOnlyDictionary<WeaponType, (string Name, string Desc)> Specials = new Dictionary<WeaponType, (string, string)>
    {
        [WeaponType.Sword] = ("一文字ぎり", "まっすぐ一本、線をひく。"),
        [WeaponType.Glove] = ("けしゴム大波", "目の前を、ぜんぶまっ白に。"),
        [WeaponType.LargeSword] = ("大切り取り線", "点線にそって、切りとる。"),
        [WeaponType.Spear] = ("えんぴつ流星", "しんがおれるまで、つきすすむ。"),
        [WeaponType.Bow] = ("九十度の雨", "ま上から、矢がふってくる。"),
        [WeaponType.Rod] = ("水彩大あらし", "七色の絵の具が、うずをまく。"),
    };

    /// <summary>The same for the special skills that go with any weapon.</summary>
    public static readonly IReadOnlyDictionary<int, (string Name, string Desc)> ForAnyWeapon = new Dictionary<int, (string, string)>
    {
        [PaperStorm] = ("大紙ふぶき", "まわりのみんなの目がまわる。"),
        [DeepBreath] = ("深呼吸", "みんなのHPが、すこしもどる。"),
    };

    static readonly (int Id, string Name, SkillType Type)[] Shared =
    [
        (90001, "あいさつ", SkillType.Emotion),
        (90011, "うれしい", SkillType.Emotion),
        (90012, "すごい", SkillType.Emotion),
        (90013, "かなしい", SkillType.Emotion),
        (90014, "おこる", SkillType.Emotion),
        (90015, "なに？", SkillType.Emotion),
        (90002, "どうぐ", SkillType.UseItem),
        (90003, "さいしゅう", SkillType.Collect),
        (90004, "こうたい", SkillType.Change),
        (90005, "かがんで取る", SkillType.Collect),
        (90006, "たたいて取る", SkillType.Collect),
        (90008, "手をのばして取る", SkillType.Collect),
        (90009, "ねんじて取る", SkillType.Collect),
    ];

    public static IEnumerable<MasterSkill> Rows =>
    [
        .. WeaponTypes.All.SelectMany(type => Attacks(type).Select(attack => new MasterSkill
        {
            Id = Id(type, attack.Number),
            Name = attack.Name,
            Desc = attack.Number == 8 ? Specials[type].Desc : "",
            Type = (int)attack.Type,
            ActionId = Id(type, attack.Number),
            RangeId = Id(type, attack.Number),
            Sp = attack.Sp,
            CastTime = attack.Type == SkillType.SpecialSkill ? CutInTime : 0,
            VoiceId = attack.Voice,
        })),
        .. Shared.Select(skill => new MasterSkill { Id = skill.Id, Name = skill.Name, Type = (int)skill.Type, ActionId = skill.Id }),
        .. ForAnyWeapon.Select(skill => new MasterSkill
        {
            Id = skill.Key,
            Name = skill.Value.Name,
            Desc = skill.Value.Desc,
            Type = (int)SkillType.SpecialSkill,
            ActionId = skill.Key,
            RangeId = skill.Key,
            Sp = 100,
            CastTime = CutInTime,
            VoiceId = 1,
        }),
    ];

    public static IEnumerable<MasterSkillRange> Ranges => WeaponTypes.All.SelectMany(type =>
        from attack in Attacks(type)
        let reach = attack.Reach + ExtraReach(type)
        select SkillRanges.Area(Id(type, attack.Number), reach / 2, reach, attack.Type == SkillType.NormalAttackAerial ? 200 : 300))
        .Concat(ForAnyWeapon.Keys.Select(skill => SkillRanges.Area(skill, 0, StormReach, 400)));

    public static IEnumerable<MasterHit> Hits => WeaponTypes.All.SelectMany(type => Attacks(type).Select(attack => new MasterHit
    {
        Id = Id(type, attack.Number) * 10,
        SkillId = Id(type, attack.Number),
        Target = AttackTarget.Enemy,
        DamageType = DamageType.Rate,
        AtkFactor = PowerOfShot(type, attack),
        OverElement = true,
        Stagger = PowerOfShot(type, attack),
        HitBack = attack.Number is 3 or 7 ? AlwaysThrows : 0,
        DistanceType = (int)(type is WeaponType.Bow or WeaponType.Rod ? DistanceType.Long : DistanceType.Short),
    })).Append(new()
    {
        Id = PaperStorm * 10,
        SkillId = PaperStorm,
        Target = AttackTarget.Enemy,
        DamageType = DamageType.Rate,
        AtkFactor = 260,
        OverElement = true,
        Stagger = 260,
        Enchant = Enchants.Paralysis,
        EnchantValue = 100,
        DistanceType = (int)DistanceType.Short,
    }).Append(new()
    {
        Id = DeepBreath * 10,
        SkillId = DeepBreath,
        Target = AttackTarget.FriendAndOwnDeck,
        DamageType = DamageType.Rate,
        Effect = EffectType.HpHeal,
        EffectValue = BreathHeals,
    });

    /// <summary>Everybody knows the shared skills; the others go by the weapon type.</summary>
    public static IEnumerable<MasterLearnSkill> Learned => WeaponTypes.All
        .SelectMany(type => Attacks(type).Select(attack => (Group: (int)type, Skill: Id(type, attack.Number))))
        .Concat(Shared.Select(skill => (Group: skill.Id <= 90004 || skill.Type == SkillType.Emotion ? 1001 : 2001, Skill: skill.Id)))
        .Select(learned => new MasterLearnSkill { Id = learned.Skill, GroupId = learned.Group, Level = 1, SkillId = learned.Skill });

    /// <summary>How much further than a ruler a weapon strikes, in hundredths of a unit. Fists have to come close.</summary>
    public static int ExtraReach(WeaponType type) => type switch
    {
        WeaponType.Spear => 60,
        WeaponType.Glove => -160,
        _ => 0,
    };

    /// <summary>How many shots a bow or rod lets fly with one blow.</summary>
    public static int Shots(WeaponType type, int number) => type is not (WeaponType.Bow or WeaponType.Rod) ? 1 : number switch
    {
        3 => 3,
        7 => 5,
        _ => 1,
    };

    public static int Id(WeaponType type, int number) => (int)type * 100 + number;

    /// <summary>Several shots share the blow's power. Together they do a little more, as some miss.</summary>
    static int PowerOfShot(WeaponType type, Attack attack) =>
        Shots(type, attack.Number) is > 1 and var shots ? attack.Power * 5 / 4 / shots : attack.Power;

    static IEnumerable<Attack> Attacks(WeaponType type) =>
        Strikes.Append(new(8, Specials[type].Name, SkillType.SpecialSkill, 400, 600, 1, 100));
}

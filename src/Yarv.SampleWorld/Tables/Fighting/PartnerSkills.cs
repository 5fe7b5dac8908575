/*
 * Builds the partner's skills, ranges, hits and timelines from two small arrays. An entry's id is
 * the first number of its group plus its place in the array, worked out anew in each table, so
 * reordering an array renumbers its skills everywhere. Moods have a skill and a timeline, but
 * neither range nor hit.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the player's partner can do: three blows of a combo, and five moods. The game knows them by their numbers.</summary>
static class PartnerSkills
{
    const int FirstBlow = 80001;
    const int FirstMood = 81000;

    /// <summary>
    /// The place also picks the motion: a fourth name would ask TanukiMotions for Blow(3).
    /// </summary>
    static readonly string[] Blows = ["ワンポン", "ツーポン", "アッパンチ"];

    /// <summary>Each with the sign over its head.</summary>
    static readonly (string Name, int Sign)[] Moods =
        [("あいさつ", 440), ("うれしい", 446), ("すごい", 444), ("かなしい", 438), ("おこる", 439)];

    public static IEnumerable<MasterSkill> Rows =>
    [
        .. Blows.Select((name, place) => Make(FirstBlow + place, name, SkillType.NormalAttackGround)),
        .. Moods.Select((mood, place) => Make(FirstMood + place, mood.Name, SkillType.Emotion)),
    ];

    public static IEnumerable<MasterSkillRange> Ranges => Blows.Select((_, place) => SkillRanges.Area(FirstBlow + place, 120, 240, 300));

    /// <summary>
    /// Ids run 800010, 800020, 800030, ten times the skill's, as with monsters and pupils.
    /// </summary>
    public static IEnumerable<MasterHit> Hits => Blows.Select((_, place) => new MasterHit
    {
        Id = (FirstBlow + place) * 10, SkillId = FirstBlow + place, Target = AttackTarget.Enemy, DamageType = DamageType.Rate,
        AtkFactor = 60, OverElement = true, Stagger = 60, DistanceType = (int)DistanceType.Short,
    });

    public static IEnumerable<(int Skill, Timeline Timeline)> Timelines =>
    [
        .. Blows.Select((_, place) => (FirstBlow + place, TanukiMotions.Blow(place))),
        .. Moods.Select((mood, place) => (FirstMood + place, TanukiMotions.Wave(mood.Sign))),
    ];

    /// <summary>
    /// Moods get range 0, since Ranges has rows for blows alone.
    /// </summary>
    static MasterSkill Make(int id, string name, SkillType type) =>
        new() { Id = id, Name = name, Type = (int)type, ActionId = id, RangeId = type == SkillType.NormalAttackGround ? id : 0 };
}

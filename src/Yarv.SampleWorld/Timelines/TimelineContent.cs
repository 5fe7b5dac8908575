using System;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The timeline of every skill. One that were missing would lead whoever has the skill back to the title.</summary>
static class TimelineContent
{
    /// <summary>Units a second. A target is taken from 8 units away, and has to be in reach when the blow falls a moment later.</summary>
    const float Dash = 45;

    /// <summary>From the muzzle of people to the end of what they hold out.</summary>
    const float Tip = 0.8f;

    /// <summary>The bone by which people fall.</summary>
    const string Hips = "Root";

    /// <summary>In seconds. Until then a dive strikes everybody once; if it began anew, it would hang over its first target.</summary>
    const float DeepestFall = 2;

    const float FlashSize = 0.4f;

    /// <summary>What the crafter does at the anvil; the next three are for cooking and all else.</summary>
    const int FirstCraft = 999000;

    public static void AddTo(WorldBuilder world)
    {
        foreach (var type in WeaponTypes.All)
            for (var number = 1; number <= 8; number++)
                Add(
                    world, PupilSkills.Id(type, number),
                    (type is WeaponType.Bow or WeaponType.Rod ? Shot(number) : null) ?? Blow(type, number));
        Add(world, PupilSkills.PaperStorm, Storm());
        Add(world, PupilSkills.DeepBreath, Breath());
        foreach (var skill in PupilSkills.Rows.Where(skill => skill.Type >= (int)SkillType.Emotion && skill.Id == skill.ActionId))
            Add(world, skill.ActionId, Errand(skill));
        foreach (var (work, clip, seconds, sound) in (ReadOnlySpan<(int, string, float, string)>)
                 [(0, "Hammer", 0.6f, Cues.Blow), (1, "Gather", 0.5f, Cues.Steps), (2, "Snip", 0.4f, Cues.Cut), (3, "Gather", 0.5f, Cues.Steps)])
            Add(world, FirstCraft + work, new Timeline().Motion(clip, seconds, ActionFinishType.Loop).Sound(seconds / 2, sound));
        foreach (var (skill, timeline) in PartnerSkills.Timelines)
            Add(world, skill, timeline);
        TalkActs.AddTo(world);
        foreach (var skill in MonsterSkills.Rows)
            Add(world, skill.ActionId, MonsterCast.Find(skill.CharaId).AttackAt(MonsterSkills.PlaceOf(skill.Id)));
        foreach (var clip in HumanStrikes.All.Concat(HumanChores.All).Concat(Animal.Boxer.Acts))
            Add(world, clip, []);
        foreach (var monster in MonsterCast.All)
            foreach (var clip in monster.Attacks)
                Add(world, clip, monster.PartsIn(clip.Name));
    }

    /// <summary>A combo's three blows, of which the last throws the target back.</summary>
    static string[] Combo(WeaponType type) => type switch
    {
        WeaponType.Spear => ["Thrust", "Sweep", "RisingCut"],
        WeaponType.Glove => ["Thrust", "Cut", "RisingCut"],
        _ => ["Cut", "RisingCut", "Thrust"],
    };

    /// <summary>
    /// A pupil runs up to the target, strikes, and may go on as soon as the blow is done. Each box reaches a little further than the
    /// range of its skill, in which the pupil stops.
    /// </summary>
    static Timeline Blow(WeaponType type, int number)
    {
        var more = PupilSkills.ExtraReach(type) / 100f;
        return number switch
        {
            1 or 2 or 3 => Step(Combo(type)[number - 1], isLast: number == 3, more),
            4 => new Timeline().Motion("AirCut", 0.45f).Trace(0.08f, Effects.SlashDown, above: 0.7f).Gravity(0, 0.2f).Sound(0.06f, Cues.Swing)
                .Hit(0.1f, 0.1f, 3.8f + more, 4.8f, 1.6f + more / 2, 0.3f).Open(0.25f),
            5 => new Timeline().Motion("Dive", DeepestFall, ActionFinishType.LoopGround).Through(0, DeepestFall).Gravity(0, 4).Sound(0.02f, Cues.Swing)
                .Hit(0, 0, 2, 2.4f, 0.3f, -0.5f, bone: Hips)
                .Motion("Land", 0.4f).Hit(0, 0.1f, 4.4f, 2, 0, 0.8f, shakes: true)
                .Effect(0, Effects.LandingDust, -0.7f, 0).Effect(0, Effects.LandingDust, 0.9f, 0).Open(0.2f),
            6 => new Timeline().Motion("Sweep", 0.55f).Trace(0.1f, Effects.SlashUp, above: 0.8f).Push(0, 6).Push(0.2f, 0)
                .Sound(0.06f, Cues.Swing).Hit(0.1f, 0.12f, 4.2f + more, 1.8f, 1.8f + more / 2, 0.7f).Open(0.25f),
            7 => new Timeline().Motion("Finish", 0.9f).Chase(24, 0.05f).Sound(0.3f, Cues.Swing).Trace(0.38f, Effects.GreatSlash)
                .Sound(0.42f, Cues.Slap).Hit(0.42f, 0.12f, 4.8f + more, 3.2f, 2.1f + more / 2, 1.2f, shakes: true).Effect(0.44f, Effects.LandingDust, 1.4f, 0).Open(0.62f),
            8 => new Timeline().Motion("Special", 1.1f).CloseUp(0, 1).Face(0, FacialExpression.Angry).Face(0.85f, FacialExpression.Normal).Chase(20, 0.3f).Sound(0.4f, Cues.Swing).Trace(0.42f, Effects.GreatSlash, above: 1)
                .Sound(0.46f, Cues.Slap).Hit(0.46f, 0.15f, 7, 3.4f, 2.8f, 1.2f, shakes: true).Effect(0.48f, Effects.LandingDust, 1.4f, 0).Open(0.85f),
            _ => throw new ArgumentOutOfRangeException(nameof(number), number, $"{type} has eight blows."),
        };
    }

    /// <param name="more">By how much the weapon reaches further than a ruler.</param>
    static Timeline Step(string clip, bool isLast, float more) => clip switch
    {
        "Cut" => new Timeline().Motion(clip, 0.5f).Chase(Dash).Trace(0.08f, Effects.SlashDown).Sound(0.06f, Cues.Swing)
            .Hit(0.12f, 0.1f, 3.8f + more, 3, 1.6f + more / 2, 1, isLast).Open(isLast ? 0.3f : 0.2f),
        "RisingCut" => new Timeline().Motion(clip, 0.5f).Chase(Dash).Trace(0.08f, Effects.SlashUp).Sound(0.06f, Cues.Swing)
            .Hit(0.12f, 0.1f, 4 + more, 3.2f, 1.7f + more / 2, 1.2f, isLast).Open(isLast ? 0.3f : 0.2f),
        "Sweep" => new Timeline().Motion(clip, 0.55f).Chase(Dash).Trace(0.08f, Effects.SlashUp, above: 0.8f).Sound(0.06f, Cues.Swing)
            .Hit(0.12f, 0.1f, 4 + more, 2, 1.7f + more / 2, 0.8f, isLast).Open(isLast ? 0.3f : 0.22f),
        _ => new Timeline().Motion(clip, 0.65f).Chase(Dash, 0.06f).Sound(0.12f, Cues.Swing)
            .Hit(0.17f, 0.1f, 4.2f + more, 2.4f, 1.8f + more / 2, 1, isLast).Open(isLast ? 0.32f : 0.26f),
    };

    /// <summary>Bows and rods strike from where they are; shots leave the weapon's end. Null for what they do as all others.</summary>
    static Timeline? Shot(int number) => number switch
    {
        1 => new Timeline().Motion("Thrust", 0.6f).Shoot(0.16f, ahead: Tip).Effect(0.16f, Effects.Hit, 1.3f, 1.3f, FlashSize).Open(0.3f),
        2 => new Timeline().Motion("RisingCut", 0.5f).Shoot(0.12f, ahead: Tip).Effect(0.12f, Effects.Hit, 1.3f, 1.3f, FlashSize).Open(0.28f),
        3 => new Timeline().Motion("Thrust", 0.65f).Shoot(0.16f, ahead: Tip).Effect(0.16f, Effects.Hit, 1.3f, 1.3f, FlashSize)
            .Shoot(0.25f, 10, ahead: Tip).Shoot(0.34f, -10, ahead: Tip).Open(0.46f),
        4 => new Timeline().Motion("AirCut", 0.45f).Gravity(0, 0.2f).Shoot(0.12f, -20, ahead: Tip)
            .Effect(0.12f, Effects.Hit, 1.2f, 1, FlashSize).Open(0.28f),
        7 => Volley(new Timeline().Motion("Special", 1.1f).Effect(0.44f, Effects.Hit, 1.4f, 1.4f, FlashSize).Open(0.85f)),
        _ => null,
    };

    static Timeline Volley(Timeline timeline) =>
        Enumerable.Range(0, 5).Aggregate(timeline, (volley, shot) => volley.Shoot(0.44f + shot * 0.06f, 10 - 5 * shot, ahead: Tip));

    static Timeline Storm() => new Timeline().Motion("Special", 1.1f).Sound(0.4f, Cues.Swing).Effect(0.3f, Effects.Shower, 0, 2.4f)
        .Sound(0.46f, Cues.Slap).Hit(0.46f, 0.3f, 12, 4.5f, 0, 1.4f, shakes: true).Open(0.85f);

    static Timeline Breath() => new Timeline().Motion("Use", 1.1f).Effect(0.3f, Effects.CharacterComes, 0, 0).Hit(0.46f, 0.3f, 12, 4.5f, 0, 1.4f).Open(0.85f);

    static Timeline Errand(MasterSkill skill) => (SkillType)skill.Type switch
    {
        SkillType.Emotion => new Timeline().Motion("Greet", 1.4f).Effect(0.1f, Feeling(skill.Id), 0, 3.4f),
        SkillType.UseItem => new Timeline().Motion("Use", 0.9f),
        SkillType.Collect => Chore(skill.Id),
        _ => new Timeline().Motion("Leave", 0.4f),
    };

    /// <summary>The sign over whoever shows it, as the chat's buttons have it.</summary>
    static int Feeling(int skill) => skill switch
    {
        90011 => Effects.Heart,
        90012 => Effects.Sparkle,
        90013 => Effects.BigSweat,
        90014 => Effects.AngerMark,
        90015 => Effects.QuestionMark,
        _ => Effects.Note,
    };

    /// <summary>Works on until somebody has enough, and takes what there is.</summary>
    static Timeline Chore(int skill)
    {
        var (clip, seconds, sound) = skill switch
        {
            90005 => ("Snip", 0.4f, Cues.Cut),
            90006 => ("Hammer", 0.6f, Cues.Blow),
            90008 => ("Reach", 0.7f, Cues.Swing),
            _ => ("Gather", 0.5f, Cues.Steps),
        };
        const int done = 0, blow = 1;
        return new Timeline()
            .Motion(clip, seconds, ActionFinishType.Loop).Sound(seconds / 2, sound).Call(seconds / 2, "CollectNotice", blow)
            .Motion("Take", 0.7f).Call(0.15f, "CollectNotice", done);
    }

    public static void Add(WorldBuilder world, int id, Timeline timeline) =>
        world.Add(AssetPath.ActionObjectTable.Of(id), timeline.Write());

    public static void Add(WorldBuilder world, Clip clip, ClipWithHierarchyVisible.Pair[] parts) => world.Add(
        AssetPath.AnimationClip.Of(Timeline.Clips + clip.Name),
        new ClipWithHierarchyVisible { Clip = clip, Pairs = parts });
}

using System;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The timeline of every skill. One that were missing would lead whoever has the skill back to the title.</summary>
static class TimelineContent
{
    const string Swing = "se_10000015";

    /// <summary>Units a second. A target is taken from 8 units away, and has to be in reach when the blow falls, a tenth of a second later.</summary>
    const float Dash = 45;

    public static void AddTo(WorldBuilder world)
    {
        foreach (var type in WeaponTypes.All)
            for (var number = 1; number <= 8; number++)
                Add(world, PupilSkills.Id(type, number), (type is WeaponType.Bow or WeaponType.Rod ? Shot(number) : null) ?? Blow(type, number));
        foreach (var skill in PupilSkills.Rows.Where(skill => skill.Type >= (int)SkillType.Emotion && skill.Id == skill.ActionId))
            Add(world, skill.ActionId, Errand(skill));
        foreach (var skill in MonsterSkills.Rows)
            Add(world, skill.ActionId, MonsterCast.Find(skill.CharaId)?.AttackAt(MonsterSkills.PlaceOf(skill.Id)) ?? Punch());
        foreach (var clip in HumanStrikes.All.Concat(HumanChores.All).Concat(EraserMotions.Actions))
            Add(world, clip, []);
        foreach (var monster in MonsterCast.All)
            foreach (var clip in monster.Attacks)
                Add(world, clip, monster.PartsIn(clip.Name));
    }

    /// <summary>
    /// A pupil runs up to the target, strikes, and may go on as soon as the blow is done. Each box reaches a little further than the range of
    /// its skill, in which the pupil stops.
    /// </summary>
    static Timeline Blow(WeaponType type, int number) => number switch
    {
        1 => new Timeline().Motion("Cut", 0.5f).Chase(Dash).Trace(0.08f, EffectBook.SlashDown).Sound(0.06f, Swing)
            .Hit(0.12f, 0.1f, 3.8f, 3, 1.6f, 1).Open(0.2f),
        2 => new Timeline().Motion("RisingCut", 0.5f).Chase(Dash).Trace(0.08f, EffectBook.SlashUp).Sound(0.06f, Swing)
            .Hit(0.12f, 0.1f, 3.8f, 3.2f, 1.6f, 1.2f).Open(0.2f),
        3 => new Timeline().Motion("Thrust", 0.65f).Chase(Dash, 0.06f).Sound(0.12f, Swing)
            .Hit(0.17f, 0.1f, 4.2f, 2.4f, 1.8f, 1, shakes: true).Open(0.32f),
        4 => new Timeline().Motion("AirCut", 0.45f).Trace(0.08f, EffectBook.SlashDown).Gravity(0, 0.2f).Sound(0.06f, Swing)
            .Hit(0.1f, 0.1f, 3.8f, 3.4f, 1.6f, 1).Open(0.25f),
        5 => new Timeline().Motion("Dive", 0.2f, ActionFinishType.LoopGround).Gravity(0, 2).Hit(0, 0, 1.8f, 2.4f, 0.4f, 0.6f)
            .Motion("Land", 0.4f).Hit(0, 0.1f, 4, 2, 0, 0.8f, shakes: true).Effect(0, 234, 0, 0).Open(0.2f),
        6 => new Timeline().Motion("Sweep", 0.55f).Trace(0.1f, EffectBook.SlashUp, above: 0.8f).Push(0, 6).Push(0.2f, 0).Sound(0.06f, Swing)
            .Hit(0.1f, 0.12f, 4.2f, 1.8f, 1.8f, 0.7f).Open(0.25f),
        7 => new Timeline().Motion("Finish", 0.9f).Chase(24, 0.05f).Trace(0.34f, EffectBook.GreatSlash).Sound(0.2f, Swing)
            .Hit(0.36f, 0.12f, 4.8f, 3.2f, 2.1f, 1.2f, shakes: true).Effect(0.4f, 234, 1.4f, 0).Open(0.6f),
        8 => new Timeline().Motion("Special", 1.1f).Trace(0.42f, EffectBook.GreatSlash, ahead: 1.4f).Chase(20, 0.3f).Sound(0.4f, Swing)
            .Hit(0.45f, 0.15f, 7, 3.4f, 2.8f, 1.2f, shakes: true).Open(0.85f),
        _ => throw new ArgumentOutOfRangeException(nameof(number), number, $"{type} has eight blows."),
    };

    /// <summary>Bows and rods strike from where they are. Null for what they do as all others.</summary>
    static Timeline? Shot(int number) => number switch
    {
        1 => new Timeline().Motion("Thrust", 0.6f).Shoot(0.16f).Open(0.32f),
        2 => new Timeline().Motion("RisingCut", 0.5f).Shoot(0.12f).Open(0.3f),
        3 => new Timeline().Motion("Thrust", 0.65f).Shoot(0.16f).Shoot(0.26f, 8).Shoot(0.36f, -8).Open(0.48f),
        4 => new Timeline().Motion("AirCut", 0.45f).Gravity(0, 0.2f).Shoot(0.12f, -20).Open(0.28f),
        7 => new Timeline().Motion("Special", 1.1f).Shoot(0.44f, 10).Shoot(0.5f, 5).Shoot(0.56f).Shoot(0.62f, -5).Shoot(0.68f, -10).Open(0.85f),
        _ => null,
    };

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
        90011 => 446,
        90012 => 444,
        90013 => 438,
        90014 => 439,
        90015 => 435,
        _ => 440,
    };

    /// <summary>Works on until somebody has enough, and takes what there is.</summary>
    static Timeline Chore(int skill)
    {
        var (clip, seconds, sound) = skill switch
        {
            90005 => ("Snip", 0.4f, "se_10000029"),
            90006 => ("Hammer", 0.6f, "se_10000031"),
            90008 => ("Reach", 0.7f, Swing),
            _ => ("Gather", 0.5f, "SE101"),
        };
        const int done = 0, blow = 1;
        return new Timeline()
            .Motion(clip, seconds, ActionFinishType.Loop).Sound(seconds / 2, sound).Call(seconds / 2, "CollectNotice", blow)
            .Motion("Take", 0.7f).Call(0.15f, "CollectNotice", done);
    }

    static Timeline Punch() => new Timeline().Motion("EraserPunch", 0.9f).Sound(0.36f, Swing).Hit(0.38f, 0.12f, 2.6f, 1.6f, 1.3f, 0.7f);

    static void Add(WorldBuilder world, int id, Timeline timeline) =>
        world.Add(AssetPath.ActionObjectTable.GetAssetBundleName(id), AssetPath.ActionObjectTable.GetAssetName(id), timeline.Write());

    static void Add(WorldBuilder world, Clip clip, ClipWithHierarchyVisible.Pair[] parts) => world.Add(
        AssetPath.AnimationClip.GetAssetBundleName(Timeline.Clips + clip.Name), AssetPath.AnimationClip.GetAssetName(clip.Name),
        new ClipWithHierarchyVisible { Clip = clip, Pairs = parts });
}

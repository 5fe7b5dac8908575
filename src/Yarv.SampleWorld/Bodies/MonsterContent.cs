using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The monsters: a body, how it moves, and what it thinks. They go by one number.</summary>
static class MonsterContent
{
    /// <summary>Above the feet, where the solid body begins: monsters stand by rays.</summary>
    const float Foot = 0.3f;

    public static void AddTo(WorldBuilder world)
    {
        world.BuildIn(GlobalVariables.ResourceName, FightPlan.Shared);
        Add<SoldierMonster>(world, Monsters.Eraser, EraserBody.Build(), Box(1.1f, 0.95f), EraserMotions.All, MonsterGraph.Build(), name => Mind.Hunter(name, new Manner { Covers = true }));
        Add<SmallMonster>(world, Monsters.PinChick, Box(0.8f, 0.7f), name => Mind.Hunter(name, new Manner { Distance = 3 }));
        Add<RaccoonMonster>(world, Monsters.BrushTanuki, Box(0.8f, 1), name => Mind.Hunter(name, new Manner { Feints = 50 }));
        Add<MushroomMonster>(world, Monsters.StampMushroom, Box(0.9f, 0.8f), name => Mind.Hunter(name, new Manner { Rest = (1, 3), Distance = 2.5f }), MonsterGraph.BuildHiding());
        Add<RabbitMonster>(world, Monsters.BandRabbit, Capsule(0.8f, 0.9f), name => Mind.Hunter(name, new Manner { Distance = 3.5f }));
        Add<FloatMonster>(world, Monsters.StickyNote, Box(0.9f, 0.9f), name => Mind.Hunter(name, new Manner { Flies = true, Distance = 3 }));
        Add<FlyInsectMonster>(world, Monsters.PaperCrow, Box(1, 0.8f), Mind.Diver);
        Add<Heavytle>(world, Monsters.TapeSnail, Box(1.2f, 0.9f), name => Mind.Guard(name, blows: 5, helplessTime: 4), MonsterGraph.BuildGuarding());
        Add<ShootMonster>(world, Monsters.GlueFrog, Box(0.8f, 0.9f), name => Mind.Hunter(name, new Manner { Rest = (2, 3), Distance = 4.5f }));
        Add<LandMonster>(world, Monsters.SharpenerLizard, Box(1.1f, 0.6f), name => Mind.Hunter(name, new Manner { Rest = (2, 3), Distance = 4.5f }));
        Add<BigFace>(world, Monsters.MaskKing, MaskKingBody.AddSolid, BossMind.King, MonsterGraph.BuildWatching(), MaskKingBody.Complete);
        Add<ElementMonsterParts>(world, Monsters.UpperFlame, _ => { }, name => BossMind.Turret(name, 4, 6));
        Add<ElementMonsterParts>(world, Monsters.LowerFlame, _ => { }, name => BossMind.Turret(name, 5, 7));
        BeastContent.AddTo(world);
        foreach (var kind in Monsters.All.Where(monster => monster.IsStrong).Select(monster => monster.Model).Distinct())
            AddStrong(world, kind);
    }

    /// <summary>The look of strong ones, over the model of their kind: another picture, and a mask that asks for the border.</summary>
    static void AddStrong(WorldBuilder world, int id)
    {
        var picture = world.Cache.Texture($"strong monster {id}", () =>
            MonsterCast.Find(id) is { } motions ? motions.Body.Paint(true) : EraserBody.Paint(true));
        world.Add(AssetPath.Character.BodyTexture.Of(id, Monsters.StrongLook), picture);
        world.Add(AssetPath.Character.MaskTexture.Of(id, Monsters.StrongLook), new Texture("mask", 1, 1, [new Color32(255, 255, 255)]));
    }

    public static void Add<T>(
        WorldBuilder world, int id, Action<SceneObject> solid, Func<string, VistrelAsset> mind, StateGraph? graph = null, Action<T, Figure>? complete = null)
        where T : Monster, new()
    {
        var motions = MonsterCast.Find(id)!;
        Add<T>(
            world, id, motions.Body.Build(painter: world.Cache.Texture), solid, motions.States, graph != null ? graph! : MonsterGraph.Build(), mind, complete, motions.PartsIn);
    }

    /// <param name="solid">Adds the collider of the body, which has to be the first.</param>
    static void Add<T>(
        WorldBuilder world, int id, Figure figure, Action<SceneObject> solid, IEnumerable<Clip> motions, StateGraph graph, Func<string, VistrelAsset> mind,
        Action<T, Figure>? complete = null, Func<string, ClipWithHierarchyVisible.Pair[]>? partsIn = null)
        where T : Monster, new()
    {
        var body = figure.Template;
        body.Add<Body2D>();
        solid(body);
        var monster = body.Add<T>();
        monster.SettingData = new CharacterSettingData { HitBackSpeed = 14, HitBackDuration = 0.12f, DamageMoveRange = 0.25f };
        complete?.Invoke(monster, figure);
        world.Add(AssetPath.Character.Of(id), body);

        var moves = $"cmnanm_mns_{id:D8}";
        world.Add(AssetPath.CommonAnimationInfo.Of($"{id:D8}", moves), new MonsterCommonAnimationInfo
        {
            Controller = new ClipTable(graph),
            Pairs = [.. motions.Select(clip => new ReplaceNameAndAnimationPair { ReplaceName = clip.Name, Clip = new ClipWithHierarchyVisible { Clip = clip, Pairs = partsIn?.Invoke(clip.Name) ?? [] } })],
        });
        world.Add(AssetPath.AI.Of(id), mind($"{id:D8}"));
    }

    public static Action<SceneObject> Box(float width, float height) => body =>
    {
        var box = body.Add<BoxCollider2D>();
        (box.Size, box.Offset) = (new(width, height), new(0, Foot + height / 2));
    };

    static Action<SceneObject> Capsule(float width, float height) => body =>
    {
        var capsule = body.Add<CapsuleCollider2D>();
        (capsule.Size, capsule.Offset) = (new(width, height), new(0, Foot + height / 2));
    };
}

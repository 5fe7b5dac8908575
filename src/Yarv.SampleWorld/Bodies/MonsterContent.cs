using System;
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
        foreach (var kind in MonsterKind.All)
            kind.AddTo(world);
        BeastContent.AddTo(world);
        foreach (var kind in Monsters.All.Where(monster => monster.IsStrong).Select(monster => monster.Model).Distinct())
            AddStrong(world, kind);
    }

    /// <summary>The look of strong ones, over the model of their kind: another picture, and a mask that asks for the border.</summary>
    static void AddStrong(WorldBuilder world, int id)
    {
        var picture = world.Cache.Texture($"strong monster {id}", () => MonsterCast.Find(id).PaintStrong());
        world.Add(AssetPath.Character.BodyTexture.Of(id, Monsters.StrongLook), picture);
        world.Add(AssetPath.Character.MaskTexture.Of(id, Monsters.StrongLook), new Texture("mask", 1, 1, [new Color32(255, 255, 255)]));
    }

    /// <summary>Adds a monster's body, its moves and its mind.</summary>
    /// <typeparam name="T">As what the game moves it.</typeparam>
    /// <param name="solid">Adds the collider of the body, which has to be the first.</param>
    /// <param name="mind">Gets its name.</param>
    /// <param name="graph">Of the states of its body, if they aren't the usual ones.</param>
    /// <param name="complete">Sets what else the body needs.</param>
    public static void Add<T>(
        WorldBuilder world, int id, Action<SceneObject> solid, Func<string, VistrelAsset> mind, StateGraph? graph = null, Action<T, Figure>? complete = null)
        where T : Monster, new()
    {
        var kind = MonsterCast.Find(id);
        var figure = kind.Build(painter: world.Cache.Texture);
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
            Controller = new ClipTable(graph != null ? graph! : MonsterGraph.Build()),
            Pairs =
            [
                .. kind.States.Select(clip => new ReplaceNameAndAnimationPair
                {
                    ReplaceName = clip.Name, Clip = new ClipWithHierarchyVisible { Clip = clip, Pairs = kind.PartsIn(clip.Name) },
                }),
            ],
        });
        world.Add(AssetPath.AI.Of(id), mind($"{id:D8}"));
    }

    public static Action<SceneObject> Box(float width, float height) => body =>
    {
        var box = body.Add<BoxCollider2D>();
        (box.Size, box.Offset) = (new(width, height), new(0, Foot + height / 2));
    };

    public static Action<SceneObject> Capsule(float width, float height) => body =>
    {
        var capsule = body.Add<CapsuleCollider2D>();
        (capsule.Size, capsule.Offset) = (new(width, height), new(0, Foot + height / 2));
    };
}

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What those who live in the fields need besides their looks: minds, and the bodies of animals.</summary>
static class InhabitantContent
{
    public const int RoamingMind = 80000001;

    /// <summary>Of those who can't keep still.</summary>
    public const int PlayingMind = 80000002;

    /// <summary>Of all who stay where they are.</summary>
    const int StandingMind = 80000000;

    /// <summary>Above the feet, where the solid body begins.</summary>
    const float Foot = 0.3f;

    /// <summary>Of somebody small in a talk.</summary>
    const float StageSize = 1.25f;

    /// <summary>On the stage's front board, which hides the feet of all who stand behind it.</summary>
    static readonly Vector3 Seat = new(-0.2f, 0.87f, 0);

    public static void AddTo(WorldBuilder world)
    {
        AddMind(world, StandingMind, Mind.Standing);
        AddMind(world, RoamingMind, Mind.Roaming);
        Add<Noah>(world, Animal.Cat, new Vector2(0.8f, 0.4f), (cat, parts) =>
        {
            cat.ActiveListenersData = HumanParts.Table(parts);
            (cat.EyeSetRight, cat.EyeSetLeft) = FindEyes(cat.ActiveListenersData);
        });
        AddToTalks(world, Animal.Cat);
        Add<BirdCharacter>(world, Animal.Bird, new Vector2(0.4f, 0.3f));
        Add<Baron>(world, Animal.Earl, new Vector2(0.8f, 0.4f));
        AddTanuki(world);
    }

    static void AddTanuki(WorldBuilder world)
    {
        var size = new Vector2(0.6f, 0.7f);
        AddMind(world, PlayingMind, name => Mind.Playing(
            name, Do(CharacterStateType.Jump), Do(CharacterStateType.Roll), new SetPlayAnime { AnimeName = "Happy" }));
        Add<RaccoonDog>(world, Animal.Boxer, size, graph: HumanGraph.Build());
        Add<RaccoonDogDoctor>(world, Animal.Doctor, size, (doctor, parts) =>
        {
            doctor.ActiveListenersData = HumanParts.Table(parts);
            doctor.WaterSprite = SpriteBook.Single(PaperTanuki.Water, FigureBuilder.Unit);
            doctor.WaterMaterial = new Material(GlowShader.Material.Shader) { Name = "ink" };
            doctor.WaterMaterial.Set(Shader.Id("_TintColor"), new Color(0.5f, 0.5f, 0.5f, 0.5f));
        }, HumanGraph.Build());

        static SetStateChange Do(CharacterStateType trick) => new() { Type = trick };
    }

    static void AddMind(WorldBuilder world, int id, Func<string, VistrelAsset> make) => world.Add(AssetPath.AI.Of(id), make($"{id:D8}"));

    static void Add<T>(
        WorldBuilder world, Animal animal, Vector2 size, Action<T, IReadOnlyList<FigurePart>>? dress = null, StateGraph? graph = null)
        where T : NPCCharacterBase, new()
    {
        var figure = animal.Body.Build(painter: world.Cache.Texture);
        var body = figure.Template;
        body.Add<Body2D>();
        var box = body.Add<BoxCollider2D>();
        (box.Size, box.Offset) = (size, new Vector2(0, Foot + size.Y / 2));
        var character = body.Add<T>();
        character.SettingData = new CharacterSettingData();
        dress?.Invoke(character, figure.Parts);
        world.Add(AssetPath.Character.Of(animal.Id), body);

        world.Add(
            AssetPath.CommonAnimationInfo.Of($"{animal.Id:D8}", $"cmnanm_mns_{animal.Id:D8}"),
            Moves(animal, graph != null ? graph : MonsterGraph.Build()));
    }

    /// <summary>The same body for talks. It has no clothes there either.</summary>
    static void AddToTalks(WorldBuilder world, Animal cat)
    {
        var figure = cat.Body.Build(painter: world.Cache.Texture);
        var person = figure.Template.Add<TalkCharacter>();
        person.ActiveListenersData = HumanParts.Table(figure.Parts);
        (person.EyeSetRight, person.EyeSetLeft) = FindEyes(person.ActiveListenersData);
        var root = figure.Template.Find("Root")!.Transform;
        (root.LocalPosition, root.LocalScale) = (root.LocalPosition * StageSize + Seat, new Vector3(StageSize));
        world.Add(AssetPath.Character.Of(cat.Id, isTalk: true), figure.Template);
        world.Add(AssetPath.Equip.ClearRect.Of(cat.Id, isTalk: true), new EquipClearRect());
        world.Add(
            AssetPath.CommonAnimationInfo.Of($"{cat.Id:D8}_talk", $"{HumanBase.GetCommonAnimeInfoFileName(cat.Id)}_talk"),
            Moves(cat, MonsterGraph.Build(), "Idle"));
    }

    /// <summary>What is seen while a cat with two different eyes looks left, and what while it looks right.</summary>
    static (int[] Left, int[] Right) FindEyes(CharacterActiveListenersData parts)
    {
        return (Find(ClipCat.EyesLeft), Find(ClipCat.EyesRight));

        int[] Find(string group) => [Array.FindIndex(parts.DataList, part => part.Path.EndsWith(group))];
    }

    /// <param name="only">Clips; all of them if none are named.</param>
    static MonsterCommonAnimationInfo Moves(Animal animal, StateGraph graph, params string[] only) => new()
    {
        Controller = new ClipTable(graph.WithMoods()),
        Pairs = [.. animal.Clips.Where(clip => only.Length == 0 || only.Contains(clip.Name)).Select(static clip => new ReplaceNameAndAnimationPair
        {
            ReplaceName = clip.Name, Clip = new ClipWithHierarchyVisible { Clip = clip },
        })],
    };

    /// <summary>States for what people and animals of the field show to the player.</summary>
    public static StateGraph WithMoods(this StateGraph graph)
    {
        foreach (var mood in (string[])["Happy", "Surprise", "Angry"])
            graph.State(mood).To("Idle", 0.1f).After(1);
        return graph;
    }
}

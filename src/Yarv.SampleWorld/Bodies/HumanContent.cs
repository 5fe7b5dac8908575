/*
 * Fills the world with the one human body, a picture for each person, the moves and the shadow.
 * AddTo is the way in. AddBody builds the figure once, and AddPeople adds the pictures under the
 * same body number, so people differ by texture and not by shape. AddMoves adds one table for each
 * situation, which leads from the slots of a state graph to names of clips, and then the clips
 * under the addresses that come from those names. Clips go in through AddClip, and the people's
 * pictures come from Paint, which goes through the world's cache.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The body that all people share, with its moves.</summary>
static class HumanContent
{
    /// <summary>The number of the body and of its moves.</summary>
    const int Id = BaseCharacters.Human;

    public static void AddTo(WorldBuilder world)
    {
        AddBody(world);
        AddPeople(world);
        AddMoves(world);
        TalkContent.AddTo(world, People());
        world.Add(AssetPath.TemplateAt("character/shadow"), Shadow(world.Kit));
    }

    static void AddBody(WorldBuilder world)
    {
        // The template is painted with one look; each person's own picture is added by AddPeople.
        var figure = HumanBody.Build(Cast.Hinata);
        var human = figure.Template.Add<Human>();
        human.ActiveListenersData = HumanParts.Table(figure.Parts);
        human.ActiveListenerPresetIdsData = HumanParts.Groups(human.ActiveListenersData);
        foreach (var (wing, depth) in ((string, float)[])[("Wing_R", 1), ("Wing_L", 2)])
            human.SearchTransform(wing)!.LocalPosition += new Vector3(0, 0, depth);         // behind the back
        world.Add(AssetPath.Character.Of(Id), figure.Template);
    }

    /// <summary>One picture for each person, and one half as large for those who are seen from afar.</summary>
    static void AddPeople(WorldBuilder world)
    {
        // The painting runs on several threads, so Paint and the cache behind it are entered by
        // more than one at a time. The body of the loop, with its world.Add calls, stays on this
        // thread, and AsOrdered hands it the people in the order of the list.
        foreach (var (person, near, far) in People().AsParallel().AsOrdered()
                     .Select(person => (person.Id, Paint(world, person.Look), Paint(world, person.Look, reduction: 2))))
        {
            foreach (var (isHD, picture) in new[] { (true, near), (false, far) })
                world.Add(AssetPath.Character.BodyTexture.Of(Id, person, isHD: isHD), picture);
            world.Add(AssetPath.Character.MaskTexture.Of(Id, person), Empty("mask"));
        }
    }

    /// <summary>Everybody who has a body, in clothes of their own. Pupils go in uniform when they wear nothing else.</summary>
    static IEnumerable<(int Id, Look Look)> People() =>
    [
        .. Pupils.All.Select(pupil => (pupil.BaseCharacter, Named(pupil.Picture))),
        .. Jobs.Won.Select(job => (job.TextureId, job.Look with { Hat = null })),      // a hat can be taken off
        .. Staff.All.Select(person => (person.BaseCharacter, Named(person.Picture))),
        (BaseCharacters.GirlMannequin, Cast.GirlMannequin), (BaseCharacters.BoyMannequin, Cast.BoyMannequin),
    ];

    /// <summary>
    /// First throws when no look has the name, so a wrong Picture among pupils or staff stops the
    /// building of the world.
    /// </summary>
    static Look Named(string name) => name == Cast.Sota.Name
        ? Cast.Sota with { Outfit = Outfit.UniformTrousers }
        : Cast.All.First(look => look.Name == name);

    /// <summary>They also cheer, on and on, when something is made.</summary>
    static StateGraph BuildForNpcs()
    {
        var graph = HumanGraph.Build().WithMoods();
        // The name must equal that of the clip which AddMoves takes from ScreenMotions.Waiting for
        // the "_npc" set, because the clip's name is used as its slot.
        graph.State("Cheer");
        return graph;
    }

    static void AddMoves(WorldBuilder world)
    {
        // The slot is what the graph asks for, the clip's name is what it gets. For these moves
        // both are the same; in the puppet sets below, the slot FrameIn plays LetDown.
        var own = HumanMotions.All.Select(clip => (Slot: clip.Name, Clip: clip)).ToArray();
        var moods = HumanMotions.Moods.Append(ScreenMotions.Waiting.First(clip => clip.Name == "Cheer")).Select(clip => (Slot: clip.Name, Clip: clip));
        // Single throws unless exactly one clip in HumanMotions.All is called Idle.
        var idle = own.Single(move => move.Slot == "Idle").Clip;
        (string Slot, Clip Clip)[] puppet = [("Idle", idle), ("FrameIn", ScreenMotions.LetDown), ("FrameOut", ScreenMotions.DrawUp)];
        (string Suffix, StateGraph Graph, (string Slot, Clip Clip)[] Moves)[] sets =
        [
            ("", HumanGraph.Build(), own),
            ("_npc", BuildForNpcs(), [.. own, .. moods]),
            ("_party", HumanGraph.BuildForScreens(), puppet),
            ("_equip", HumanGraph.BuildForScreens(), [.. puppet, ("Stance", idle)]),
        ];
        foreach (var (suffix, graph, moves) in sets)
        {
            var file = HumanBase.GetCommonAnimeInfoFileName(Id);
            world.Add(
                AssetPath.CommonAnimationInfo.Of($"{Id:D8}", file, suffix),
                new HumanCommonAnimationInfo { Controller = new ClipTable(graph), Pairs = [.. moves.Select(PairOf)] });
        }

        // Some clips may differ by person: they are asked for by another name as well.
        var anybody = new CharacterDataSet { TemplateId = Id };
        // The sets overlap: the own moves are in two of them, and idle is in all four, in the last
        // one also as Stance. DistinctBy takes each clip once, and Distinct drops the second
        // address where both come out the same.
        foreach (var move in sets.SelectMany(set => set.Moves).DistinctBy(move => move.Clip))
            foreach (var address in new[] { PairOf(move).CommonClipOf(Id), PairOf(move).ClipOf(WeaponType.None, false, anybody) }.Distinct())
                AddClip(world, address, move.Clip);
        // The number is the place in the list: the first clip, Cast, is 01 and the fifth, Cheer,
        // is 05. Reordering HumanFishing.All changes which move is played.
        foreach (var (i, clip) in HumanFishing.All.Index())
            AddClip(world, AssetPath.FishingAnimation.Of($"{i + 1:D2}"), clip);
        AddScreenMoves(world, idle);

        static HumanCommonAnimationInfo.AnimationPair PairOf((string Slot, Clip Clip) move) =>
            new() { ReplaceTargetClipName = move.Slot, ClipName = move.Clip.Name };
    }

    /// <summary>Girls and boys may move in their own ways; ours don't. Large swords are asked for apart, also to stand with.</summary>
    static void AddScreenMoves(WorldBuilder world, Clip idle)
    {
        var scissors = new MasterEquipment { Type = ItemSubCategory.LargeSword };
        foreach (var isFemale in new[] { true, false })
        {
            // Here places count from 0, while the clips for trying on count from 1.
            foreach (var (place, clip) in ScreenMotions.Waiting.Index())
                AddClip(world, AssetPath.PartyEditAnimation.Of(place, isFemale), clip);
            foreach (var (i, clip) in ScreenMotions.TryingOn.Index())
                AddClip(world, AssetPath.EquipAnimation.Of(i + 1, isFemale, null), clip);
        }

        foreach (var (i, clip) in ScreenMotions.TryingOn.Index())
            AddClip(world, AssetPath.EquipAnimation.Of(i + 1, true, scissors), clip);
        // This pair serves only to work out the address for standing with a large sword; the clip
        // added there is the ordinary idle.
        var standing = new HumanCommonAnimationInfo.AnimationPair { ReplaceTargetClipName = "Idle", ClipName = "Idle" };
        var anybody = new CharacterDataSet { TemplateId = Id };
        AddClip(world, standing.ClipOf(WeaponType.LargeSword, false, anybody, 0), idle);
    }

    static void AddClip(WorldBuilder world, AssetAddress asset, Clip clip) =>
        world.Add(asset, new ClipWithHierarchyVisible { Clip = clip });

    /// <summary>
    /// The look's text is the key, so looks with equal text share one picture. The reduction is in
    /// the key to keep the full and the half size apart.
    /// </summary>
    static Texture Paint(WorldBuilder world, Look look, int reduction = 1) =>
        world.Cache.Texture($"{look} {reduction}", () => HumanSheet.Field.Paint(look, reduction));

    static SceneObject Shadow(Kit kit)
    {
        var template = SceneObject.Template("shadow");
        var shadow = template.Add<CharacterShadow>();
        shadow.MySpriteRenderer = new SceneObject("flat", template.Transform).Add<SpriteRenderer>();
        // The sprite must be set before the card is made, because the mesh of the deep shadow is
        // built from it.
        shadow.MySpriteRenderer.Sprite = kit.Sprites["prop/shadow"];
        shadow.MyMeshRenderer = new SceneObject("deep", template.Transform).Add<MeshRenderer>();
        (shadow.MyMeshRenderer.Mesh, shadow.MyMeshRenderer.SharedMaterial) =
            (PaperMeshes.Card(shadow.MySpriteRenderer.Sprite), new Material(Shaders.Flat));
        return template;
    }

    /// <summary>For pictures that the game asks for and doesn't need.</summary>
    internal static Texture Empty(string name) => new(name, 4, 4, new Color32[16]);
}

using System.Collections.Generic;
using System.Linq;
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
        world.Add("character/shadow", "shadow.prefab", Shadow(world.Kit));
    }

    static void AddBody(WorldBuilder world)
    {
        var figure = HumanBody.Build(Cast.Hinata);
        var human = figure.Template.Add<Human>();
        human.ActiveListenersData = HumanParts.Table(figure.Parts);
        human.ActiveListenerPresetIdsData = HumanParts.Groups(human.ActiveListenersData);
        world.Add(AssetPath.Character.GetAssetBundleName(Id), AssetPath.Character.GetAssetName(Id), figure.Template);
    }

    /// <summary>One picture for each person, and one half as large for those who are seen from afar.</summary>
    static void AddPeople(WorldBuilder world)
    {
        foreach (var (person, near, far) in People().AsParallel().AsOrdered()
                     .Select(person => (person.Id, Paint(world, person.Look), Paint(world, person.Look, reduction: 2))))
        {
            foreach (var (isHD, picture) in new[] { (true, near), (false, far) })
                world.Add(
                    AssetPath.Character.BodyTexture.GetAssetBundleName(Id, person, isHD: isHD),
                    AssetPath.Character.BodyTexture.GetAssetName(Id, person, isHD: isHD), picture);
            world.Add(
                AssetPath.Character.MaskTexture.GetAssetBundleName(Id, person), AssetPath.Character.MaskTexture.GetAssetName(Id, person), Empty("mask"));
        }
    }

    /// <summary>Everybody who has a body, in clothes of their own. Pupils go in uniform when they wear nothing else.</summary>
    static IEnumerable<(int Id, Look Look)> People() =>
    [
        .. Pupils.All.Select(pupil => (pupil.BaseCharacter, Named(pupil.Picture))),
        .. Staff.All.Select(person => (person.BaseCharacter, Named(person.Picture))),
        (BaseCharacters.GirlMannequin, Cast.GirlMannequin), (BaseCharacters.BoyMannequin, Cast.BoyMannequin),
    ];

    static Look Named(string name) => name == Cast.Sota.Name
        ? Cast.Sota with { Outfit = Outfit.UniformTrousers }
        : Cast.All.First(look => look.Name == name);

    static void AddMoves(WorldBuilder world)
    {
        Clip[] clips = [.. HumanMotions.All, .. HumanMotions.Moods];
        var pairs = clips
            .Select(clip => new HumanCommonAnimationInfo.AnimationPair { ReplaceTargetClipName = clip.Name, ClipName = clip.Name }).ToArray();
        foreach (var (suffix, graph, known) in new[]
                 {
                     ("", HumanGraph.Build(), pairs[..HumanMotions.All.Count]), ("_npc", HumanGraph.Build().WithMoods(), pairs),
                 })
        {
            var file = HumanBase.GetCommonAnimeInfoFileName(Id);
            world.Add(
                AssetPath.CommonAnimationInfo.GetAssetBundleName($"{Id:D8}", file, suffix), AssetPath.CommonAnimationInfo.GetAssetName(file, suffix),
                new HumanCommonAnimationInfo { Controller = new ClipTable(graph), Pairs = known });
        }

        // Some clips may differ by person: they are asked for by another name as well.
        var anybody = new CharacterDataSet { TemplateId = Id };
        foreach (var (pair, clip) in pairs.Zip(clips))
            foreach (var (bundle, file) in new[]
                     {
                         (pair.GetBundleNameCommon(Id), pair.GetFileNameCommon(Id)),
                         (pair.GetBundleName(WeaponType.None, false, anybody), pair.GetFileName(WeaponType.None, false, anybody)),
                     }.Distinct())
                world.Add(bundle, AssetPath.AnimationClip.GetAssetName(file), new ClipWithHierarchyVisible { Clip = clip });
        for (var i = 1; i <= 5; i++)
            world.Add(
                AssetPath.FishingAnimation.GetAssetBundleName($"{i:D2}"), AssetPath.FishingAnimation.GetAssetName($"{i:D2}"),
                new ClipWithHierarchyVisible { Clip = HumanMotions.All[0] });
    }

    static Texture Paint(WorldBuilder world, Look look, int reduction = 1) =>
        world.Cache.Texture($"{look} {reduction}", () => HumanSheet.Field.Paint(look, reduction));

    static SceneObject Shadow(Kit kit)
    {
        var template = SceneObject.Template("shadow");
        var shadow = template.Add<CharacterShadow>();
        shadow.MySpriteRenderer = new SceneObject("flat", template.Transform).Add<SpriteRenderer>();
        shadow.MySpriteRenderer.Sprite = kit.Sprites["prop/shadow"];
        shadow.MyMeshRenderer = new SceneObject("deep", template.Transform).Add<MeshRenderer>();
        (shadow.MyMeshRenderer.Mesh, shadow.MyMeshRenderer.SharedMaterial) =
            (PaperMeshes.Card(shadow.MySpriteRenderer.Sprite), new Material(Shaders.Flat));
        return template;
    }

    /// <summary>For pictures that the game asks for and doesn't need.</summary>
    internal static Texture Empty(string name) => new(name, 4, 4, new Color32[16]);
}

using System;
using System.Threading;
using Yarv;
using Yarv.Network;
using Yarv.Tests;
using Yarv.WebAPI.Model;

/// <summary>A talk's face whose pictures come late, out of order or not at all. Angry can't be had.</summary>
public sealed class TalkFaceTests : PanelTest
{
    const int Body = 3;
    const int Person = 7;
    const string Head = "Skin/FrontHead";

    static readonly string[] Eyes =
    [
        $"{Head}/SkinHeadFront_L/SkinEyeFront_L/f_eye_open_L", $"{Head}/SkinHeadFront_L/SkinEyeFront_L/f_eye_semiopen_L",
        $"{Head}/SkinHeadFront_R/SkinEyeFront_R/f_eye_open_R", $"{Head}/SkinHeadFront_R/SkinEyeFront_R/f_eye_semiopen_R", $"{Head}/f_eye_close",
    ];

    static readonly string[] Mouths =
        [$"{Head}/SkinMouthFront/f_mouth_open", $"{Head}/SkinMouthFront/f_mouth_semiopen", $"{Head}/SkinMouthFront/f_mouth_close"];

    static readonly string[] Heads = [$"{Head}/SkinHeadFront_L", $"{Head}/SkinHeadFront_R"];
    static readonly string[] Others = [$"{Head}/SkinEyebrowFront/f_eyebrow", $"{Head}/f_expression"];

    public TalkFaceTests()
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        ShipBody();
        foreach (var mood in new[] { "Normal", "Joy" })
            Ship(
                AssetPath.Character.TalkFacialTexture.GetAssetBundleName(Body, Person, mood),
                AssetPath.Character.TalkFacialTexture.GetAssetName(Body, Person, mood), Picture(mood));
        Ship(AssetPath.Character.TalkFacialTexture.GetAssetBundleName(Body, Person, "Angry"), "broken", Picture("broken"));
        Ship(
            AssetPath.Character.BodyTexture.GetAssetBundleName(Body, Person, true), AssetPath.Character.BodyTexture.GetAssetName(Body, Person, true),
            Picture("body"));
        Ship(
            AssetPath.Character.TalkFacialReactionTexture.GetAssetBundleName(Body, "blush"),
            AssetPath.Character.TalkFacialReactionTexture.GetAssetName(Body, "blush"), Picture("blush"));
    }

    [Theory]
    [InlineData("Joy", "Joy")]
    [InlineData("Joy Normal", "Normal")]        // the second is there at once, the first comes later
    [InlineData("Joy Angry", "Normal")]         // the last wish fails and leaves the face as it was
    [InlineData("Angry Joy", "Joy")]
    public void The_last_wish_counts(string wishes, string shown)
    {
        var human = Build();
        var face = (TalkHumanFacialController)human.FacialController!;
        foreach (var wish in wishes.Split(' '))
            face.ChangeEyeExpression(wish);
        Settle();
        Assert.Equal(shown, human.MaterialPropertyBlock.Texture(BodyShader.EyeTex)!.Name);
        Assert.Equal("Normal", human.MaterialPropertyBlock.Texture(BodyShader.MouthTex)!.Name);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void An_overlay_that_comes_after_the_reset_stays_hidden(bool isReset, bool isHidden)
    {
        var human = Build();
        var face = (TalkHumanFacialController)human.FacialController!;
        face.ChangeExpression("blush");
        if (isReset)
            face.ResetDefaultExpression();
        Settle();
        Assert.Equal(isHidden, Array.Find(human.ActiveListeners, part => part.Path.EndsWith("f_expression"))!.IsForcedDeactive);
    }

    static TalkHuman Build()
    {
        Character? built = null;
        var kind = new MasterBaseCharacter { TemplateId = Body, TextureId = Person };
        var entry = CharacterManager.I.EnqueueTalkHumanBuild(new TalkHumanBuilder(kind), TeamID.Character, character => built = character);
        Until(() => !entry.IsProcessing);
        Until(() => built!.FacialController!.IsCompleteSetup);
        return (TalkHuman)built!;
    }

    /// <summary>Long enough for all that workers load.</summary>
    static void Settle()
    {
        for (var i = 0; i < 100; i++)
        {
            Frame(0.01);
            Thread.Sleep(1);
        }
    }

    static void ShipBody()
    {
        string[] paths = [.. Heads, .. Eyes, .. Mouths, .. Others];
        var template = SceneObject.Template("human");
        var mesh = template.Add<SkinnedRenderer>().Mesh = Mesh.Quad("body", new Rect(-0.5f, 0, 1, 1));
        template.Add<Animator>();
        var human = template.Add<TalkHuman>();
        var parts = human.ActiveListenersData = new CharacterActiveListenersData
        {
            Name = "parts",
            DataList = Array.ConvertAll(paths, path => new CharacterActiveListenersData.Data
            {
                Path = path, ParentId = -1, ChildIds = [], IsForcedDeactive = path.EndsWith("f_expression"),
            }),
        };
        var groups = human.ActiveListenerPresetIdsData = new CharacterActiveListenerPresetIDsData
        {
            Name = "groups",
            PresetIDs = new ActiveListenerPresetIDs { Heads = Of(Heads), Eyes = Of(Eyes), Mouths = Of(Mouths), EyeBrows = Of(Others[..1]) },
        };
        Ship(AssetPath.Character.GetAssetBundleName(Body, true), AssetPath.Character.GetAssetName(Body, true), template, mesh, parts, groups);
        Ship(
            AssetPath.Equip.ClearRect.GetAssetBundleName(Body, true), AssetPath.Equip.ClearRect.GetAssetName(Body, true),
            new EquipClearRect { Name = "regions" });

        int[] Of(string[] group) => Array.ConvertAll(group, path => Array.IndexOf(paths, path));
    }

    static Texture Picture(string name) => new(name, 1, 1, [default]);

    static void Ship(string bundle, string name, EngineObject asset, params EngineObject[] parts)
    {
        var writer = new BundleWriter();
        for (var i = 0; i < parts.Length; i++)
            writer.Add($"{bundle}/{i}", parts[i]);
        writer.Add($"{bundle}/{name}", asset);
        ShippedBundles.Add(bundle, writer);
    }
}

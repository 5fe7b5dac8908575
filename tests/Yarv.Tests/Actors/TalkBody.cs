/*
 * Ships the smallest content from which a talking person can be built: a template with its mesh,
 * the table of its parts, the groups of heads, eyes, mouths and brows, and a body texture. Ship
 * has to run before somebody is built from Person, and ShipMood adds one face picture at a time.
 * Parts are named by path here, but groups refer to them by their index in the table, so both are
 * made from the same array.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The content of somebody who can talk.</summary>
static class TalkBody
{
    public const int TemplateId = 3;
    public const int TextureId = 7;

    public const string RightColour = "Skin/FrontHead/f_colour_R", LeftColour = "Skin/FrontHead/f_colour_L";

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

    /// <summary>
    /// New on each call, so a test that changes it doesn't affect another.
    /// </summary>
    public static MasterBaseCharacter Person => new() { Id = 1, TemplateId = TemplateId, TextureId = TextureId };

    /// <param name="hasTwoColours">Of the eyes.</param>
    public static void Ship(bool hasTwoColours = false)
    {
        // The position in this array is a part's number. Heads, eyes, mouths and others take 0 to
        // 11, so RightColour is 12 and LeftColour 13. Both are listed even when the eyes have one
        // colour.
        string[] paths = [.. Heads, .. Eyes, .. Mouths, .. Others, RightColour, LeftColour];
        var template = SceneObject.Template("human");
        var mesh = template.Add<SkinnedRenderer>().Mesh = Mesh.Quad("body", new Rect(-0.5f, 0, 1, 1));
        template.Add<Animator>();
        TalkHumanBase human = hasTwoColours
            ? Colour(template.Add<TalkCharacter>())
            : template.Add<TalkHuman>();
        // The parts form a flat list without parents or children, so none is switched along with
        // another. Only f_expression starts hidden.
        var parts = human.ActiveListenersData = new CharacterActiveListenersData
        {
            Name = "parts",
            DataList = Array.ConvertAll(paths, path => new CharacterActiveListenersData.Data
            {
                Path = path, ParentId = -1, ChildIds = [], IsForcedDeactive = path.EndsWith("f_expression"),
            }),
        };
        // The slice leaves f_expression out of the brows: it belongs to no group.
        var groups = human.ActiveListenerPresetIdsData = new CharacterActiveListenerPresetIDsData
        {
            Name = "groups",
            PresetIDs = new ActiveListenerPresetIDs { Heads = Places(Heads), Eyes = Places(Eyes), Mouths = Places(Mouths), EyeBrows = Places(Others[..1]) },
        };
        ShippedBundles.Add(
            AssetPath.Character.Of(TemplateId, true),
            template, mesh, parts, groups);
        ShippedBundles.Add(
            AssetPath.Equip.ClearRect.Of(TemplateId, true),
            new EquipClearRect { Name = "regions" });
        ShippedBundles.Add(AssetPath.Character.BodyTexture.Of(TemplateId, TextureId, true), Picture("body"));

        // Only TalkCharacter has separate sets for the two eyes, hence the other component for
        // this case.
        TalkCharacter Colour(TalkCharacter odd)
        {
            (odd.EyeSetRight, odd.EyeSetLeft) = (Places([RightColour]), Places([LeftColour]));
            return odd;
        }

        // A path that isn't in the array would give −1, so new parts have to be added there first.
        int[] Places(string[] group) => Array.ConvertAll(group, path => Array.IndexOf(paths, path));
    }

    /// <summary>
    /// The picture bears the mood's name, by which a test can tell which one is shown.
    /// </summary>
    public static void ShipMood(string mood) => ShippedBundles.Add(AssetPath.Character.TalkFacialTexture.Of(TemplateId, TextureId, mood), Picture(mood));

    public static Texture Picture(string name) => new(name, 1, 1, [default]);
}

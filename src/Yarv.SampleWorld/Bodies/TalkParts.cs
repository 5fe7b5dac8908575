using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The parts of a human's body for talks, as <see cref="HumanParts"/>: one list for each material, back to front.</summary>
static class TalkParts
{
    const string Head = "Skin/FrontHead";
    const string TrunkPath = "Skin/FrontBody";

    /// <summary>Hidden until a talk asks for one.</summary>
    public const string ExpressionPath = $"{Head}/f_expression";

    public static readonly (string Path, string[] Pieces)[] Body =
    [
        ($"{Head}/SkinHairFront/f_tail_hair", ["hair_tail"]),
        ($"{Head}/SkinHairFront/f_back_hair", ["hair_back"]),
        .. Leg('l', "far"),
        .. Leg('r', "near"),
        ("Skin/Skart/FrontSkart/f_skart", ["bottom"]),
        ($"{TrunkPath}/f_top", ["top"]),
        .. Arm('l', "far"),
        .. Arm('r', "near"),
        ($"{Head}/f_face", ["face"]),
    ];

    /// <summary>Colours the whole face, below its features.</summary>
    public static readonly (string Path, string[] Pieces)[] Expression = [(ExpressionPath, [FaceSheet.Expression])];

    /// <summary>Each way to look has eyes of its own to show, though they look alike.</summary>
    public static readonly (string Path, string[] Pieces)[] Face =
    [
        ($"{Head}/SkinEyebrowFront/f_eyebrow", ["brows"]),
        .. new[] { 'L', 'R' }.SelectMany(side => new[] { "open", "semiopen" }.Select(state =>
            ($"{Head}/SkinHeadFront_{side}/SkinEyeFront_{side}/f_eye_{state}_{side}", (string[])[$"eyes_{state}"]))),
        ($"{Head}/f_eye_close", ["eyes_close"]),
        .. new[] { "open", "semiopen", "close" }.Select(state => ($"{Head}/SkinMouthFront/f_mouth_{state}", (string[])[$"mouth_{state}"])),
    ];

    /// <summary>Falls over the face. The game shows the one of the side that the body looks to.</summary>
    public static readonly (string Path, string[] Pieces)[] Fringe =
    [
        ($"{Head}/SkinHairFront/f_front_hair_L", ["hair"]),
        ($"{Head}/SkinHairFront/f_front_hair_R", ["hair"]),
        ($"{Head}/f_hat", ["hat"]),
    ];

    static (string, string[])[] Leg(char side, string piece) =>
    [
        ($"{TrunkPath}/f_{side}_leg", [$"skin_leg_{piece}"]), ($"{TrunkPath}/f_{side}_shoe", [$"shoes_leg_{piece}"]),
        ($"{TrunkPath}/f_{side}_trouser", [$"bottom_leg_{piece}"]),
    ];

    static (string, string[])[] Arm(char side, string piece) =>
        [($"{TrunkPath}/f_{side}_hand", [$"skin_arm_{piece}"]), ($"{TrunkPath}/f_{side}_sleeve", [$"top_arm_{piece}"])];
}

using Engine;

namespace Yarv.SampleWorld;

/// <summary>A person, seen from the side and facing right, or from the front.</summary>
public static class HumanBody
{
    const string Spine = "Root/j_spine1/j_spine2";
    const string Head = $"{Spine}/j_head";

    /// <summary>Heads are a little larger than drawn, so that faces can be read in the field.</summary>
    const float HeadScale = 1.15f;

    internal static readonly FigureBone[] SideBones = [.. Trunk(Pose.Side), .. HairBones(-24, -214, -28, -184, -30, -158)];
    internal static readonly FigureBone[] FrontBones = [.. Trunk(Pose.Front), .. HairBones(0, -214, 0, -184, 0, -158)];

    /// <summary>Weapons are bodies of their own, see <see cref="WeaponBody"/>.</summary>
    /// <param name="clips">Of <see cref="HumanMotions.All"/>, or of <see cref="HumanMotions.Front"/> for a person who faces the viewer.</param>
    public static Figure Build(Look look, ClipTable clips, bool isSide = true)
    {
        var puppet = HumanPuppet.Build(look, isSide);
        var hair = (look.HairCut.Tail is not null, isSide) switch
        {
            (false, _) => (isSide ? SideBones : FrontBones)[^3..],
            (_, true) => HairBones(-42, -250, -72, -244, -80, -216),
            _ => HairBones(42, -258, 74, -262, 84, -226),
        };
        var builder = new FigureBuilder(puppet.Name, [.. Trunk(isSide ? Pose.Side : Pose.Front), .. hair], puppet.Parts);
        foreach (var piece in puppet.Parts)
            builder.Add(piece, ChainOf(piece, isSide), covers: piece.Name.Contains(isSide ? "arm_near" : "_arm_"));
        return builder.Build(clips);
    }

    /// <summary>From the side, the right limbs are the near ones; from the front, those on the left of the picture.</summary>
    static FigureBone[] Trunk(Pose pose)
    {
        var (rightArm, leftArm) = pose.IsSide ? (pose.ArmNear, pose.ArmFar) : (pose.ArmFar, pose.ArmNear);
        var (rightLeg, leftLeg) = pose.IsSide ? (pose.LegNear, pose.LegFar) : (pose.LegFar, pose.LegNear);
        return
        [
            new("Root", 0, -110),
            new("ShotPoint", 40, -130),
            new("Root/BalloonPosition", 0, -330),
            new("Root/j_spine1", 0, -118), new(Spine, 0, -142), new($"{Spine}/j_breast", pose.IsSide ? 14 : 0, -156),
            new($"{Spine}/j_mant", pose.IsSide ? -14 : 0, -182),
            new(Head, 0, -196) { Scale = HeadScale },
            .. Leg("l", leftLeg), .. Leg("r", rightLeg), .. Arm("l", leftArm), .. Arm("r", rightArm),
            new($"{Spine}/Wing_L", -8, -170), new($"{Spine}/Wing_R", -16, -170),
            new("Root/j_r_skirt1", 0, -100), new("Root/j_l_skirt1", 0, -100), new("Root/j_l_skirt1/j_l_skirt2", 0, -86),
        ];
    }

    static FigureBone[] Leg(string side, Bend leg)
    {
        var foot = $"Root/j_{side}_thigh/j_{side}_leg/j_{side}_foot";
        return
        [
            new($"Root/j_{side}_thigh", leg.Root), new($"Root/j_{side}_thigh/j_{side}_leg", leg.Middle),
            new(foot, leg.End), new($"{foot}/{side.ToUpperInvariant()}_ankle", leg.End.X, leg.End.Y + 8),
        ];
    }

    static FigureBone[] Arm(string side, Bend arm)
    {
        var (shoulder, weapon) = ($"{Spine}/j_{side}_shoulder", $"Weapon_{side.ToUpperInvariant()}");
        return
        [
            new(shoulder, arm.Root), new($"{shoulder}/j_{side}_arm", arm.Middle),
            new($"{shoulder}/j_{side}_arm/{weapon}", arm.End),
            new($"{shoulder}/j_{side}_arm/{weapon}_Glove", arm.End.X, arm.End.Y + 3),
        ];
    }

    static FigureBone[] HairBones(float x1, float y1, float x2, float y2, float x3, float y3) =>
    [
        new($"{Head}/j_back_hair1", x1, y1), new($"{Head}/j_back_hair1/j_back_hair2", x2, y2),
        new($"{Head}/j_back_hair1/j_back_hair2/j_back_hair3", x3, y3),
    ];

    static string[] ChainOf(BodyPart piece, bool isSide)
    {
        var side = piece.Name.EndsWith(isSide ? "near" : "far") ? "r" : "l";
        return piece.Name switch
        {
            "hair_back" => ["j_head", "j_back_hair1", "j_back_hair2", "j_back_hair3"],
            "top" => ["j_spine1", "j_spine2"],
            "bottom" => ["Root", "j_r_skirt1"],
            var name when name.StartsWith("shoes_leg") => [$"j_{side}_leg", $"j_{side}_foot"],
            var name when name.Contains("_leg_") => [$"j_{side}_thigh", $"j_{side}_leg"],
            var name when name.Contains("_arm_") => [$"j_{side}_shoulder", $"j_{side}_arm"],
            _ => ["j_head"],
        };
    }
}

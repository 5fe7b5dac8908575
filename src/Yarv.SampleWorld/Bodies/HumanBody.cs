using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A person, seen from the side and facing right, or from the front.</summary>
public static class HumanBody
{
    const string Spine = "Root/j_spine1/j_spine2";
    const string Head = $"{Spine}/j_head";

    /// <summary>Heads are a little larger than drawn, so that faces can be read in the field.</summary>
    const float HeadScale = 1.15f;

    internal static readonly FigureBone[] SideBones = Trunk(Pose.Side);
    internal static readonly FigureBone[] FrontBones = Trunk(Pose.Front);

    /// <summary>The body that everybody has; the sheet makes it somebody.</summary>
    public static Figure Build(Look look, ClipTable? clips = null)
    {
        var plan = HumanSheet.Plan;
        var builder = new FigureBuilder("human", SideBones, plan);
        foreach (var name in plan.Names)
            builder.Add(name, ChainOf(name, isSide: true), covers: name.Contains("arm_near"));
        foreach (var (path, pieces) in HumanParts.All)
            builder.AddPart(path, pieces);
        return builder.Build(FigureShader.Material(FigureShader.Human, "human", plan.Size, HumanSheet.Paint(look)), clips);
    }

    /// <summary>Somebody who faces the viewer, and only smiles.</summary>
    /// <param name="clips">Of <see cref="HumanMotions.Front"/>.</param>
    public static Figure BuildFront(Look look, ClipTable clips)
    {
        var parts = HumanPuppet.Build(look, isSide: false).Parts.Where(part => !part.IsAlternative).ToArray();
        var plan = SheetPlan.Of(parts);
        var builder = new FigureBuilder(look.Name, FrontBones, plan);
        foreach (var part in parts)
            builder.Add(part.Name, ChainOf(part.Name, isSide: false), covers: part.Name.Contains("_arm_"));
        builder.AddPart("Skin", parts.Select(part => part.Name));
        var sheet = FigureSheet.Paint(look.Name, plan, parts);
        return builder.Build(FigureShader.Material(FigureShader.Human, look.Name, plan.Size, sheet), clips);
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
            .. pose.IsSide
                ? Hair("j_back_hair", new(-42, -250), new(-72, -244), new(-80, -216))
                : Hair("j_back_hair", new(42, -258), new(74, -262), new(84, -226)),
            .. pose.IsSide ? Hair("j_twintail", new(-24, -214), new(-30, -158)) : Hair("j_twintail", new(0, -214), new(0, -158)),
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

    /// <summary>A tail swings on the one chain, what hangs behind the head on the other.</summary>
    static IEnumerable<FigureBone> Hair(string name, params SKPoint[] places)
    {
        var path = Head;
        for (var i = 0; i < places.Length; i++)
            yield return new FigureBone(path += $"/{name}{i + 1}", places[i]) { Scale = HeadScale };
    }

    static string[] ChainOf(string piece, bool isSide)
    {
        var side = piece.EndsWith(isSide ? "near" : "far") ? "r" : "l";
        return piece switch
        {
            "hair_tail" => ["j_head", "j_back_hair1", "j_back_hair2", "j_back_hair3"],
            "hair_back" => ["j_head", "j_twintail1", "j_twintail2"],
            "top" => ["j_spine1", "j_spine2"],
            "bottom" => ["Root", "j_r_skirt1"],
            var name when name.StartsWith("shoes_leg") => [$"j_{side}_leg", $"j_{side}_foot"],
            var name when name.Contains("_leg_") => [$"j_{side}_thigh", $"j_{side}_leg"],
            var name when name.Contains("_arm_") => [$"j_{side}_shoulder", $"j_{side}_arm"],
            _ => ["j_head"],
        };
    }
}

/*
 * Builds the paper figure of a person in two versions: Build for the field, seen from the side,
 * and BuildTalk for talks, seen from the front with a face. Trunk lays out the bones for a pose
 * with the help of Leg, Arm and Hair, and ChainOf then names the bones that bend each piece of the
 * sheet. These two must agree on which limb is right and which is left. The places of bones share
 * one space in which y falls upwards: the head at -196 is above the root at -110.
 */
using System.Collections.Generic;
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

    /// <summary>
    /// HumanMotions.New builds its clips on this same list, so a bone that is renamed in Trunk must
    /// be renamed in the clips as well.
    /// </summary>
    internal static readonly FigureBone[] SideBones = Trunk(Pose.Side);
    internal static readonly FigureBone[] FrontBones = Trunk(Pose.Front);

    /// <summary>The body that everybody has; the sheet makes it somebody.</summary>
    public static Figure Build(Look look, ClipTable? clips = null)
    {
        var plan = HumanSheet.Field.Plan;
        var builder = new FigureBuilder("human", SideBones, plan);
        foreach (var name in plan.Names)
            builder.Add(name, ChainOf(name, isSide: true), covers: name.Contains("arm_near"));
        foreach (var (path, pieces) in HumanParts.All)
            builder.AddPart(path, pieces);
        return builder.Build(FigureShader.Material(FigureShader.Human, "human", plan.Size, HumanSheet.Field.Paint(look)), clips);
    }

    /// <summary>The body for talks, which everybody has: larger, from the front, and with a face that is painted on.</summary>
    public static Figure BuildTalk(Look look, ClipTable? clips = null)
    {
        var plan = HumanSheet.Talk.Plan;
        var builder = new FigureBuilder("human_talk", FrontBones, plan);
        foreach (var name in plan.Names)
            builder.Add(name, ChainOf(name, isSide: false));
        // The pieces of the face lie on sheets of their own and hang from the head alone, so they
        // don't go through ChainOf.
        foreach (var sheet in new[] { FaceSheet.Plan, FaceSheet.ExpressionPlan })
            foreach (var name in sheet.Names)
                builder.Add(name, ["j_head"], sheet: sheet);

        // Each NextMaterial ends a group of parts, and the groups take the materials given to
        // Build in the same order: body on paper, expression, face, then the fringe on paper
        // again. A group that is added or moved needs the same change in that array.
        AddParts(TalkParts.Body);
        builder.NextMaterial();
        AddParts(TalkParts.Expression);
        builder.NextMaterial();
        AddParts(TalkParts.Face);
        builder.NextMaterial();
        AddParts(TalkParts.Fringe);
        var paper = FigureShader.Material(FigureShader.TalkBody, "talk", plan.Size, HumanSheet.Talk.Paint(look));
        var figure = builder.Build([paper, FigureShader.Expression(), FigureShader.Face(FaceSheet.Paint(look, Mood.Normal)), paper], clips);
        AddLocators(figure.Template.Find(Head)!);
        return figure;

        void AddParts((string Path, string[] Pieces)[] parts)
        {
            foreach (var (path, pieces) in parts)
                builder.AddPart(path, pieces);
        }
    }

    /// <summary>Where marks of emotion appear.</summary>
    static void AddLocators(SceneObject head)
    {
        // Unlike the places of bones, these are measured from the head, so HeadScale is applied
        // here to move them out with the enlarged head.
        foreach (var (name, x, y) in new[] { ("FrontLocator", 62, -50), ("TopLocator", 0, -124), ("BackLocator", -62, -50), ("FacialLocator", 0, -30) })
            new SceneObject(name, head.Transform).Transform.LocalPosition = FigureBuilder.Place(new SKPoint(x, y)) * HeadScale;
    }

    /// <summary>From the side, the right limbs are the near ones; from the front, those on the left of the picture.</summary>
    static FigureBone[] Trunk(Pose pose)
    {
        // A pose knows near and far, the clips know l and r. ChainOf makes the same choice for the
        // pieces; if one changed without the other, the picture of one arm would bend with the
        // bones of the other.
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
        // For "l" this gives Root/j_l_thigh/j_l_leg/j_l_foot, and the ankle below it is L_ankle,
        // with a capital.
        var foot = $"Root/j_{side}_thigh/j_{side}_leg/j_{side}_foot";
        return
        [
            new($"Root/j_{side}_thigh", leg.Root), new($"Root/j_{side}_thigh/j_{side}_leg", leg.Middle),
            new(foot, leg.End), new($"{foot}/{side.ToUpperInvariant()}_ankle", leg.End.X, leg.End.Y + 8),
        ];
    }

    static FigureBone[] Arm(string side, Bend arm)
    {
        // There is no bone for the hand: the arm ends in the weapon's bone, which the clips turn
        // as Weapon_R.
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
        // The path keeps growing, so each bone is a child of the one before: j_back_hair1, then
        // j_back_hair1/j_back_hair2. Numbers start at 1, as ChainOf expects.
        var path = Head;
        for (var i = 0; i < places.Length; i++)
            yield return new FigureBone(path += $"/{name}{i + 1}", places[i]) { Scale = HeadScale };
    }

    static string[] ChainOf(string piece, bool isSide)
    {
        var side = piece.EndsWith(isSide ? "near" : "far") ? "r" : "l";
        // The shoes must come before the legs: shoes_leg_near also contains _leg_ and would
        // otherwise bend with the thigh. Whatever matches nothing is fixed to the head, so a new
        // piece of the body needs a case of its own.
        return piece switch
        {
            "hair_tail" => ["j_back_hair1", "j_back_hair2", "j_back_hair3"],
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

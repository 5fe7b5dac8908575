using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A person seen from the side, facing right.</summary>
public static class HumanBody
{
    const string Spine = "Root/j_spine1/j_spine2";
    const string Head = $"{Spine}/j_head";

    /// <summary>Heads are a little larger than drawn, so that faces can be read in the field.</summary>
    const float HeadScale = 1.15f;

    static readonly FigureBone[] trunk =
    [
        new("Root", 0, -110),
        new("ShotPoint", 40, -130),
        new("Root/BalloonPosition", 0, -330),
        new("Root/j_spine1", 0, -118), new(Spine, 0, -142), new($"{Spine}/j_breast", 14, -156), new($"{Spine}/j_mant", -14, -182),
        new(Head, 0, -196) { Scale = HeadScale },
        new("Root/j_l_thigh", 5, -96), new("Root/j_l_thigh/j_l_leg", 8, -56), new("Root/j_l_thigh/j_l_leg/j_l_foot", 6, -18),
        new("Root/j_l_thigh/j_l_leg/j_l_foot/L_ankle", 6, -10),
        new("Root/j_r_thigh", -4, -96), new("Root/j_r_thigh/j_r_leg", -4, -56), new("Root/j_r_thigh/j_r_leg/j_r_foot", -8, -18),
        new("Root/j_r_thigh/j_r_leg/j_r_foot/R_ankle", -8, -10),
        new($"{Spine}/j_l_shoulder", 9, -166), new($"{Spine}/j_l_shoulder/j_l_arm", 17, -141),
        new($"{Spine}/j_l_shoulder/j_l_arm/Weapon_L", 22, -115), new($"{Spine}/j_l_shoulder/j_l_arm/Weapon_L_Glove", 22, -112),
        new($"{Spine}/j_r_shoulder", -7, -166), new($"{Spine}/j_r_shoulder/j_r_arm", -13, -140),
        new($"{Spine}/j_r_shoulder/j_r_arm/Weapon_R", -7, -113), new($"{Spine}/j_r_shoulder/j_r_arm/Weapon_R_Glove", -7, -110),
        new($"{Spine}/Wing_L", -8, -170), new($"{Spine}/Wing_R", -16, -170),
        new("Root/j_r_skirt1", 0, -100), new("Root/j_l_skirt1", 0, -100), new("Root/j_l_skirt1/j_l_skirt2", 0, -86),
    ];

    static readonly FigureBone[] ponyTail =
    [
        new($"{Head}/j_back_hair1", -42, -250), new($"{Head}/j_back_hair1/j_back_hair2", -72, -244),
        new($"{Head}/j_back_hair1/j_back_hair2/j_back_hair3", -80, -216),
    ];

    static readonly FigureBone[] looseHair =
    [
        new($"{Head}/j_back_hair1", -24, -214), new($"{Head}/j_back_hair1/j_back_hair2", -28, -184),
        new($"{Head}/j_back_hair1/j_back_hair2/j_back_hair3", -30, -158),
    ];

    internal static FigureBone[] Bones => [.. trunk, .. looseHair];

    /// <param name="weapon">A type of <see cref="WeaponCutouts"/> for the right hand, or none.</param>
    public static Figure Build(Look look, string? weapon, ClipTable clips)
    {
        var pieces = HumanPuppet.Build(look, isSide: true).Parts.ToList();
        if (weapon is not null)
            pieces.Insert(pieces.FindIndex(p => p.Name == "skin_arm_near"), Weapon(weapon));
        var builder = new FigureBuilder(look.Name, [.. trunk, .. look.HairCut.Tail is null ? looseHair : ponyTail], pieces);
        foreach (var piece in pieces)
            builder.Add(piece, ChainOf(piece));
        return builder.Build(clips);
    }

    static BodyPart Weapon(string type)
    {
        var hand = Pose.Side.ArmNear.End;
        return new("weapon", WeaponCutouts.Get(type).Through(PathExtensions.Placed(hand.X, hand.Y, 0.9f, 90)), hand);
    }

    static string[] ChainOf(BodyPart piece) => piece.Name switch
    {
        "weapon" => ["Weapon_R"],
        "hair_back" => ["j_head", "j_back_hair1", "j_back_hair2", "j_back_hair3"],
        "top" => ["j_spine1", "j_spine2"],
        "bottom" => ["Root", "j_r_skirt1"],
        "shoes_leg_near" => ["j_r_leg", "j_r_foot"],
        "shoes_leg_far" => ["j_l_leg", "j_l_foot"],
        var name when name.EndsWith("leg_near") => ["j_r_thigh", "j_r_leg"],
        var name when name.EndsWith("leg_far") => ["j_l_thigh", "j_l_leg"],
        var name when name.EndsWith("arm_near") => ["j_r_shoulder", "j_r_arm"],
        var name when name.EndsWith("arm_far") => ["j_l_shoulder", "j_l_arm"],
        _ => ["j_head"],
    };
}

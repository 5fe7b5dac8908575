/*
 * Makes the moves of fishing, and the rod for them. The clips are rows of bone angles on the side
 * skeleton, begun with HumanMotions.New, and they hand over to one another at equal poses: Cast
 * ends on the first values of Wait, while Stumble begins on those of Reel and ends on those of
 * Wait. Whoever changes the first pose of Wait or Reel must carry it over to these rows.
 * HumanContent registers the list by place, and HumanGraph has a state for each clip's name.
 */
using System.Collections.Generic;
using Engine;
using static Yarv.SampleWorld.HumanMotions;

namespace Yarv.SampleWorld;

/// <summary>How people fish. Bodies know these moves by their names.</summary>
public static class HumanFishing
{
    /// <summary>
    /// The place in this list becomes the number in the clip's address, from 01 to 05, so a new
    /// clip belongs at the end. It also needs a state of the same name in HumanGraph.Build.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } = [Cast(), Wait(), Reel(), Stumble(), Cheer()];

    public static SceneObject BuildRod()
    {
        var template = WeaponBody.BuildRod(ToolCutouts.Rod);
        var rod = template.Add<FishingRod>();
        // The tip is an empty child that marks a point 1.17 along the rod's own x axis. Nothing
        // here measures the cutout, so a rod of another length needs another number.
        rod.Tip = new SceneObject("tip", template.Transform).Transform;
        rod.Tip.LocalPosition = new(1.17f, 0, 0);
        return template;
    }

    /// <summary>Swings the rod back and lets the lure go after three quarters of a second.</summary>
    static Clip Cast() => New("FishingCast", 1.2f)
        .Turn("j_spine1", -1, 2, 8, 13, 15, -12, -17, -10, -3).Turn("j_head", 1, 0, -6, -10, -10, 6, 10, 6, 2)
        .Turn("j_r_shoulder", 40, 62, 100, 124, 128, 88, 58, 48, 42).Turn("j_r_arm", 34, 42, 56, 66, 66, 14, 6, 18, 32)
        .Point("Weapon_R", 30, 56, 112, 146, 150, 40, -8, 12, 28)
        .Turn("j_l_shoulder", 54, 66, 96, 112, 114, 92, 68, 58, 54).Turn("j_l_arm", 26, 34, 52, 64, 64, 14, 8, 18, 26)
        .Turn("j_r_thigh", -8, -8, -4, 2, 4, -22, -26, -18, -9).Turn("j_r_leg", -4, -6, -14, -20, -20, -10, -12, -8, -4).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 13, 14, 18, 22, 22, 34, 38, 26, 14).Turn("j_l_leg", -9, -10, -12, -14, -14, -32, -38, -24, -10).Point("j_l_foot", 0)
        .Hair(0, 4, -8, -14, -10, 22, 26, 8, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// The pose to which the others return, and the only clip here that loops. Two values in a row
    /// swing there and back within the 2 seconds. The left knee gives from -10 to -14 while both
    /// feet are held at 0, so the soles stay level. Reel isn't looped but is begun anew by the
    /// game, so it closes its own ring: each of its rows ends on the value it starts with, such as
    /// 12 for the spine and 62 for the right shoulder.
    /// </summary>
    static Clip Wait() => New("FishingIdle", 2, true)
        .Turn("j_spine1", -3, -5).Turn("j_spine2", 0, 1).Turn("j_head", 2, 4)
        .Turn("j_r_shoulder", 42, 44).Turn("j_r_arm", 32, 34).Point("Weapon_R", 28, 25)
        .Turn("j_l_shoulder", 54, 56).Turn("j_l_arm", 26, 28)
        .Turn("j_r_thigh", -9, -10).Turn("j_r_leg", -4, -7).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 14, 16).Turn("j_l_leg", -10, -14).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Leans back against the fish and turns the reel. The game begins it anew each time it has ended.</summary>
    static Clip Reel() => New("FishingRoll", 0.5f)
        .Turn("j_spine1", 12, 15, 17, 14, 12).Turn("j_head", -8, -10, -11, -9, -8)
        .Turn("j_r_shoulder", 62, 66, 68, 65, 62).Turn("j_r_arm", 40, 42, 44, 42, 40).Point("Weapon_R", 52, 57, 60, 56, 52)
        .Turn("j_l_shoulder", 66, 54, 62, 76, 66).Turn("j_l_arm", 34, 50, 64, 46, 34)
        .Turn("j_r_thigh", 6, 4, 3, 5, 6).Turn("j_r_leg", -28, -27, -26, -27, -28).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 44, 46, 47, 45, 44).Turn("j_l_leg", -30, -30, -30, -30, -30).Point("j_l_foot", 0)
        .Hair(-8, -12, -14, -10, -8)
        .Stand([-10], 0)
        .Clip;

    /// <summary>The fish nearly has the player in the water.</summary>
    static Clip Stumble() => New("FishingAccident", 0.8f)
        .Turn("j_spine1", 12, -30, -36, -24, -28, -6, -3).Turn("j_head", -8, 22, 26, 18, 20, 6, 2)
        .Turn("j_r_shoulder", 62, 96, 100, 92, 96, 60, 42).Turn("j_r_arm", 40, 0, 0, 4, 0, 22, 32).Point("Weapon_R", 52, -14, -20, -8, -14, 12, 28)
        .Turn("j_l_shoulder", 66, 100, 104, 96, 100, 66, 54).Turn("j_l_arm", 34, 0, 0, 4, 0, 18, 26)
        .Turn("j_r_thigh", 6, -34, -40, -30, -34, -14, -9).Turn("j_r_leg", -28, -8, -6, -10, -8, -6, -4).Point("j_r_foot", 0, -34, -40, -24, -28, -6, 0)
        .Turn("j_l_thigh", 44, 22, 18, 26, 22, 18, 14).Turn("j_l_leg", -30, -44, -46, -40, -42, -20, -10).Point("j_l_foot", 0, -14, -18, -8, -12, 0, 0)
        .Hair(-8, 30, 34, 10, 16, 4, 0)
        .Stand([-10, 6, 8, 6, 6, 2, 0], 0)
        .Clip;

    /// <summary>Holds the catch up with both hands, having dropped the rod, and hops for joy.</summary>
    static Clip Cheer() => New("FishingCatch", 2)
        .Turn("j_spine1", -20, 2, 5, 3, 5, 3, 5, 4, 5).Turn("j_head", 10, -8, -12, -9, -12, -9, -12, -10, -12)
        .Turn("j_r_shoulder", 50, -60, -136, -128, -136, -128, -136, -132, -136).Turn("j_r_arm", 20, 0, -10, -4, -10, -4, -10, -7, -10)
        .Turn("j_l_shoulder", 60, 116, 142, 134, 142, 134, 142, 138, 142).Turn("j_l_arm", 20, 12, 6, 10, 6, 10, 6, 8, 6)
        .Turn("j_r_thigh", 20, -10, -7, -16, -7, -16, -7, -7, -7).Turn("j_r_leg", -60, -12, -4, -26, -4, -26, -4, -4, -4).Point("j_r_foot", 0, -20, 0, -34, 0, -34, 0, 0, 0)
        .Turn("j_l_thigh", 50, 18, 12, 28, 12, 28, 12, 12, 12).Turn("j_l_leg", -64, -20, -8, -40, -8, -40, -8, -8, -8).Point("j_l_foot", 0, -20, 0, -24, 0, -24, 0, 0, 0)
        .Stretch("Weapon_R", [0], [0])
        .Hair(0, -16, 6, -14, 8, -14, 8, 0, 0)
        .Stand([0], 0, 10, 0, 20, 0, 20, 0, 0, 0)
        .Clip;
}

/*
 * Makes the clips for collecting things, as rows of bone angles on the side skeleton, with New and
 * Hair from HumanMotions. Gather and Snip start from Crouched, which sets trunk, head and legs,
 * and add arms, hair and footing. The looped clips keep their extreme in the middle of the row,
 * the third of four values or the fourth of six, and that is where the strike falls.
 */
using System.Collections.Generic;
using Engine;
using static Yarv.SampleWorld.HumanMotions;

namespace Yarv.SampleWorld;

/// <summary>How people collect things. All but the last are repeated until there is enough, and strike in the middle of their time.</summary>
public static class HumanChores
{
    /// <summary>
    /// Take plays once. It rises from a bent pose to the first values of HumanMotions.Idle (spine
    /// -1, head 1, weapon -38), so a change to that pose has to be made there too.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } = [Gather(), Snip(), Hammer(), Reach(), Take()];

    /// <summary>With bare hands, from the ground.</summary>
    static Clip Gather() => Crouched("Gather", 0.5f)
        .Turn("j_r_shoulder", 60, 74, 86, 70).Turn("j_r_arm", 24, 14, 4, 16).Point("Weapon_R", -60)
        .Turn("j_l_shoulder", 84, 70, 58, 70).Turn("j_l_arm", 8, 18, 30, 18)
        .Hair(0, 4, 0, -4)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// Weapon_R sweeps from 26 down to -16 and back, lowest at the third of four values, 0.2
    /// seconds into the loop, while the left arm hardly moves.
    /// </summary>
    static Clip Snip() => Crouched("Snip", 0.4f)
        .Turn("j_r_shoulder", 70, 78, 84, 78).Turn("j_r_arm", 14, 8, 2, 8).Point("Weapon_R", 26, 4, -16, 4)
        .Turn("j_l_shoulder", 66, 64, 62, 64).Turn("j_l_arm", 16, 18, 20, 18)
        .Hair(0, 3, 0, -3)
        .Stand([0], 0)
        .Clip;

    /// <summary>From over the head, with all the weight.</summary>
    static Clip Hammer() => New("Hammer", 0.6f, true)
        .Turn("j_spine1", 10, 12, 2, -24, -22, -4).Turn("j_head", -6, -8, 0, 16, 15, 4)
        .Turn("j_r_shoulder", 106, 112, 92, 60, 64, 90).Turn("j_r_arm", 0).Point("Weapon_R", 62, 70, 24, -34, -26, 30)
        .Turn("j_l_shoulder", 88, 92, 78, 52, 56, 74).Turn("j_l_arm", 12, 14, 8, 4, 6, 10)
        .Turn("j_r_thigh", -8, -10, -16, -26, -24, -14).Turn("j_r_leg", -8, -8, -10, -16, -14, -10).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 20, 18, 28, 42, 40, 28).Turn("j_l_leg", -22, -20, -30, -46, -44, -30).Point("j_l_foot", 0)
        .Hair(0, 8, 14, -22, 6, 4)
        .Stand([0], 0)
        .Clip;

    /// <summary>Fishes for something above with a net.</summary>
    static Clip Reach() => New("Reach", 0.7f, true)
        .Turn("j_spine1", 6, 4, -4, -8, -2, 4).Turn("j_head", -22, -20, -14, -10, -16, -20)
        .Turn("j_r_shoulder", 112, 110, 102, 92, 98, 108).Turn("j_r_arm", 0).Point("Weapon_R", 68, 62, 48, 34, 44, 60)
        .Turn("j_l_shoulder", 92, 90, 84, 76, 82, 88).Turn("j_l_arm", 12, 10, 8, 6, 8, 10)
        .Turn("j_r_thigh", -6, -6, -8, -10, -8, -6).Turn("j_r_leg", -4).Point("j_r_foot", -24, -22, -12, -4, -10, -20)
        .Turn("j_l_thigh", 10, 10, 14, 18, 14, 10).Turn("j_l_leg", -8, -8, -14, -20, -14, -8).Point("j_l_foot", -20, -18, -10, 0, -8, -18)
        .Hair(0, 4, -6, -10, 0, 4)
        .Stand([0], 0)
        .Clip;

    /// <summary>Holds up what was found.</summary>
    static Clip Take() => New("Take", 0.7f)
        .Turn("j_spine1", -30, -10, 8, 9, 8, 6, -1).Turn("j_head", 16, 0, -14, -16, -14, -8, 1)
        .Turn("j_r_shoulder", 60, 20, -10, -12, -12, -10, -8).Turn("j_r_arm", 20, 24, 26, 26, 26, 24, 24)
        .Point("Weapon_R", -50, -44, -38, -38, -38, -38, -38)
        .Turn("j_l_shoulder", 60, 90, 108, 112, 110, 80, 4).Turn("j_l_arm", 20, 8, 0, 0, 0, 6, 12)
        .Turn("j_r_thigh", 20, 4, -6, -6, -6, -5, -5).Turn("j_r_leg", -60, -20, -3, -3, -3, -3, -3).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 50, 26, 10, 10, 10, 10, 10).Turn("j_l_leg", -56, -28, -8, -8, -8, -8, -8).Point("j_l_foot", 0)
        .Hair(0, -14, -10, 10, 4, 0, 0)
        .Stand([0], 0, 0, 4, 0, 0, 0, 0)
        .Clip;

    /// <summary>
    /// Returns the unfinished Motion so that the caller can go on with it: it must still set both
    /// arms and finish with Stand and Clip. The trunk is deepest (-50) at the third value, together
    /// with the callers' arms. The right foot points down at -28 because that knee is bent under
    /// the body; the left stays flat.
    /// </summary>
    static Motion Crouched(string name, float length) => New(name, length, true)
        .Turn("j_spine1", -44, -47, -50, -47).Turn("j_head", 22, 24, 26, 24)
        .Turn("j_r_thigh", 36, 37, 38, 37).Turn("j_r_leg", -92, -94, -96, -94).Point("j_r_foot", -28)
        .Turn("j_l_thigh", 76, 77, 78, 77).Turn("j_l_leg", -80, -81, -82, -81).Point("j_l_foot", 0);
}

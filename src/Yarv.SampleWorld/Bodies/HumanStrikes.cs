/*
 * Builds the short one-off movements of a person, such as cuts, a dive, a greeting and a drink, as
 * clips made of joint names and rows of numbers. Each builder starts with New, giving a name and a
 * length in seconds, chains one call per joint or group, and ends by reading Clip. Those helpers
 * come from HumanMotions through the static using. Apart from AirCut and Dive, the clips end on
 * the same stance: spine -1, head 1, right shoulder -8, right arm 24, left shoulder 4, left arm
 * 12. A change to that stance has to be made in all of them.
 */
using System.Collections.Generic;
using Engine;
using static Yarv.SampleWorld.HumanMotions;

namespace Yarv.SampleWorld;

/// <summary>The blows of people, and what else they do for a moment. All begin and end where a person stands at rest.</summary>
public static class HumanStrikes
{
    /// <summary>
    /// The builders are private and run once, when this list is initialized, so a new clip is
    /// reachable only if it is added here. Rows in one clip may differ in length: Cut gives most
    /// joints eleven numbers but Hair eight, and a joint that holds still gets one. Spread evenly
    /// over 0.5 s, eleven numbers lie 0.05 s apart, so the third to fifth cover the blow at 0.1 to
    /// 0.2 s. Angles run on past a full turn: Cut ends its right shoulder at -368, which is -8 less
    /// 360; writing -8 would send the arm back round.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } =
        [Cut(), RisingCut(), Thrust(), Finish(), AirCut(), Dive(), Land(), Sweep(), Special(), Greet(), Use(), Leave()];

    /// <summary>From above, between 0.1 and 0.2 s.</summary>
    static Clip Cut() => New("Cut", 0.5f)
        .Turn("j_spine1", 6, 12, -4, -18, -21, -20, -19, -16, -12, -6, -1).Turn("j_head", -4, -8, 2, 15, 18, 17, 16, 13, 9, 4, 1)
        .Turn("j_r_shoulder", -90, -150, -224, -272, -288, -294, -298, -306, -324, -350, -368)
        .Turn("j_r_arm", 0, -20, 6, 2, 0, 2, 4, 8, 14, 20, 24)
        .Point("Weapon_R", 210, 172, 92, 14, -14, -22, -26, -28, -30, -34, -38)
        .Turn("j_l_shoulder", 40, 54, 10, -44, -60, -60, -56, -46, -30, -10, 4).Turn("j_l_arm", 50, 60, 50, 40, 36, 36, 34, 30, 24, 18, 12)
        .Turn("j_r_thigh", -10, -16, -26, -38, -42, -42, -40, -34, -22, -10, -5)
        .Turn("j_r_leg", -6, -4, -6, -10, -10, -10, -10, -10, -8, -5, -3).Point("j_r_foot", 0, 0, -10, -26, -30, -30, -28, -18, -4, 0, 0)
        .Turn("j_l_thigh", 20, 40, 56, 54, 54, 54, 52, 46, 34, 20, 10).Turn("j_l_leg", -20, -44, -46, -52, -54, -54, -52, -46, -32, -18, -8)
        .Point("j_l_foot", 0, 14, 12, 0, 0, 0, 0, 0, 0, 0, 0)
        .Stretch("j_r_skirt1", [1, 1.1f, 1.3f, 1.3f, 1.1f, 1], [1])
        .Hair(0, 8, -20, -30, -10, 8, 4, 0)
        .Stand([-4, -8, 8, 20, 23, 23, 22, 19, 12, 5, 0], 0)
        .Clip;

    /// <summary>From low behind up over the head, between 0.1 and 0.2 s.</summary>
    static Clip RisingCut() => New("RisingCut", 0.5f)
        .Turn("j_spine1", -14, -24, -10, 10, 14, 13, 10, 6, 2, 0, -1).Turn("j_head", 10, 18, 8, -8, -10, -9, -6, -4, -1, 0, 1)
        .Turn("j_r_shoulder", -30, -70, 10, 96, 140, 148, 144, 120, 70, 20, -8).Turn("j_r_arm", 30, 30, 10, 0, 4, 8, 12, 18, 22, 24, 24)
        .Point("Weapon_R", -70, -150, -60, 40, 106, 122, 118, 96, 50, -6, -38)
        .Turn("j_l_shoulder", 30, 50, 10, -40, -56, -54, -48, -34, -14, 0, 4).Turn("j_l_arm", 40, 50, 40, 34, 34, 32, 28, 24, 18, 14, 12)
        .Turn("j_r_thigh", 0, 16, 0, -22, -30, -30, -28, -22, -14, -8, -5).Turn("j_r_leg", -16, -40, -20, -8, -8, -8, -8, -8, -6, -4, -3)
        .Point("j_r_foot", 0, 0, 0, -20, -26, -26, -22, -14, -4, 0, 0)
        .Turn("j_l_thigh", 40, 60, 50, 44, 40, 40, 38, 32, 24, 16, 10)
        .Turn("j_l_leg", -50, -70, -54, -40, -36, -36, -34, -30, -22, -14, -8).Point("j_l_foot", 0)
        .Hair(0, -10, -24, 10, 24, 12, 4, -4, 0, 0, 0)
        .Stand([0, 4, 12, 20, 22, 21, 18, 12, 6, 2, 0], 0)
        .Clip;

    /// <summary>Draws back and throws the whole body forward, between 0.15 and 0.25 s.</summary>
    static Clip Thrust() => New("Thrust", 0.65f)
        .Turn("j_spine1", 4, 14, 16, -18, -28, -28, -26, -22, -14, -8, -4, -2, -1)
        .Turn("j_head", -2, -10, -12, 14, 22, 22, 20, 17, 11, 7, 4, 2, 1)
        .Turn("j_r_shoulder", -30, -64, -70, 60, 100, 102, 100, 92, 66, 36, 12, -2, -8)
        .Turn("j_r_arm", 60, 96, 100, 14, 0, 0, 2, 8, 20, 26, 26, 24, 24)
        .Point("Weapon_R", 0, 4, 4, 0, -2, -2, -3, -6, -16, -26, -34, -37, -38)
        .Turn("j_l_shoulder", 50, 80, 84, -40, -76, -78, -74, -62, -38, -16, -2, 3, 4)
        .Turn("j_l_arm", 20, 10, 10, 20, 20, 20, 22, 24, 22, 18, 14, 12, 12)
        .Turn("j_r_thigh", -10, -14, -14, -44, -56, -56, -54, -46, -32, -18, -10, -6, -5)
        .Turn("j_r_leg", -14, -30, -34, -8, -4, -4, -6, -10, -12, -8, -5, -3, -3)
        .Point("j_r_foot", 0, 0, 0, -30, -44, -44, -40, -30, -16, -6, 0, 0, 0)
        .Turn("j_l_thigh", 20, 44, 50, 66, 68, 68, 66, 58, 42, 28, 16, 11, 10)
        .Turn("j_l_leg", -24, -60, -66, -60, -64, -64, -62, -54, -40, -26, -14, -9, -8)
        .Point("j_l_foot", 0, 10, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0)
        .Hair(0, 10, 14, -30, -36, -16, 6, 8, 2, 0, 0, 0, 0)
        .Stand([0, -14, -18, 20, 40, 42, 40, 34, 24, 12, 4, 0, 0], 0)
        .Clip;

    /// <summary>Leaps, turns over once with the weapon stretched out, and strikes the ground at 0.4 s.</summary>
    static Clip Finish() => New("Finish", 0.9f)
        .Shift("Root", [0, -6, 6, 18, 26, 32, 32, 32, 30, 24, 14, 4, 0], [0, -22, 40, 84, 90, 40, -30, -34, -30, -22, -10, -2, 0])
        .Turn("Root", 0, 8, -10, -130, -260, -350, -360, -360, -360, -360, -360, -360, -360)
        .Turn("j_spine1", -1, -24, 8, -10, -20, -24, -38, -38, -34, -26, -14, -4, -1)
        .Turn("j_head", 1, 16, -6, 0, 8, 14, 30, 30, 27, 20, 11, 4, 1)
        .Turn("j_r_shoulder", -8, -50, 130, 150, 160, 150, 72, 66, 62, 48, 24, 0, -8)
        .Turn("j_r_arm", 24, 10, 0, 0, 0, 0, 0, 2, 6, 14, 20, 24, 24)
        .Turn("Weapon_R", -54, -40, -30, -20, -10, -20, -86, -86, -84, -80, -70, -58, -54)
        .Turn("j_l_shoulder", 4, -40, 120, 130, 140, 120, -60, -64, -58, -40, -16, 0, 4)
        .Turn("j_l_arm", 12, 20, 10, 10, 10, 14, 20, 20, 20, 18, 14, 12, 12)
        .Turn("j_r_thigh", -5, 44, -20, 60, 90, 60, 30, 34, 32, 24, 10, -2, -5)
        .Turn("j_r_leg", -3, -88, -30, -90, -120, -90, -86, -92, -86, -64, -30, -8, -3)
        .Turn("j_r_foot", 8, 40, -30, -10, -10, 0, 20, 22, 20, 18, 12, 8, 8)
        .Turn("j_l_thigh", 10, 70, 20, 80, 100, 90, 82, 84, 78, 60, 34, 14, 10)
        .Turn("j_l_leg", -8, -86, -50, -100, -120, -100, -84, -88, -82, -62, -34, -12, -8)
        .Turn("j_l_foot", -2, 14, -20, -10, -10, 0, 2, 4, 4, 2, 0, -2, -2)
        .Hair(0, 16, -20, 30, 40, 30, -30, 0, 8, 4, 0, 0, 0)
        .Clip;

    /// <summary>In the air, round before the body, between 0.1 and 0.2 s.</summary>
    static Clip AirCut() => New("AirCut", 0.45f)
        .Turn("j_spine1", 10, 14, -10, -26, -28, -24, -16, -8, -4).Turn("j_head", -6, -8, 8, 18, 20, 17, 12, 4, -2)
        .Turn("j_r_shoulder", -120, -170, -240, -290, -310, -316, -320, -330, -340).Turn("j_r_arm", -10, -10, 0, 0, 2, 6, 10, 14, 16)
        .Point("Weapon_R", 180, 140, 50, -20, -60, -70, -60, -40, -30)
        .Turn("j_l_shoulder", 100, 120, 40, -50, -70, -64, -40, 0, 40).Turn("j_l_arm", 20, 24, 30, 30, 30, 28, 24, 20, 18)
        .Turn("j_r_thigh", -20, -24, 10, 40, 46, 40, 24, 4, -10).Turn("j_r_leg", -50, -56, -60, -70, -74, -70, -60, -46, -38)
        .Turn("j_r_foot", -10)
        .Turn("j_l_thigh", 40, 50, 60, 70, 72, 68, 58, 48, 40).Turn("j_l_leg", -60, -70, -84, -96, -98, -92, -78, -62, -52)
        .Turn("j_l_foot", -10)
        .Hair(-20, -10, -30, 10, 20, 0, -20, -30, -36)
        .Clip;

    /// <summary>Point down, until the ground comes.</summary>
    static Clip Dive() => New("Dive", 0.2f, true)
        .Turn("j_spine1", -30, -28).Turn("j_head", 10, 12)
        .Turn("j_r_shoulder", 46, 48).Turn("j_r_arm", 0).Point("Weapon_R", -88, -90)
        .Turn("j_l_shoulder", 56, 58).Turn("j_l_arm", 0)
        .Turn("j_r_thigh", -30, -34).Turn("j_r_leg", -70, -76).Turn("j_r_foot", -30)
        .Turn("j_l_thigh", 70, 74).Turn("j_l_leg", -110, -114).Turn("j_l_foot", -10)
        .Hair(-60, -70)
        .Clip;

    /// <summary>The weapon sticks in the ground for a moment.</summary>
    static Clip Land() => New("Land", 0.4f)
        .Turn("j_spine1", -46, -46, -42, -28, -12, -4, -1).Turn("j_head", 30, 32, 30, 20, 9, 3, 1)
        .Turn("j_r_shoulder", 70, 72, 68, 46, 20, 0, -8).Turn("j_r_arm", 0, 2, 8, 16, 22, 24, 24)
        .Point("Weapon_R", -80, -80, -76, -64, -50, -40, -38)
        .Turn("j_l_shoulder", 40, 20, -20, -20, -6, 2, 4).Turn("j_l_arm", 20, 24, 24, 20, 16, 12, 12)
        .Turn("j_r_thigh", 30, 34, 30, 18, 4, -3, -5).Turn("j_r_leg", -100, -104, -94, -60, -24, -6, -3)
        .Point("j_r_foot", -40, -40, -30, -16, -4, 0, 0)
        .Turn("j_l_thigh", 90, 92, 84, 56, 26, 13, 10).Turn("j_l_leg", -92, -94, -86, -58, -26, -11, -8).Point("j_l_foot", 0)
        .Hair(-40, 10, 16, 6, 0, 0, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Out of a roll, low before the feet, between 0.1 and 0.2 s.</summary>
    static Clip Sweep() => New("Sweep", 0.55f)
        .Turn("j_spine1", -30, -34, -24, -20, -22, -22, -18, -12, -6, -3, -1).Turn("j_head", 20, 24, 18, 16, 18, 18, 14, 9, 5, 2, 1)
        .Turn("j_r_shoulder", -40, -80, -20, 60, 84, 88, 86, 70, 40, 10, -8).Turn("j_r_arm", 10, 10, 4, 0, 0, 2, 6, 12, 18, 22, 24)
        .Point("Weapon_R", -120, -160, -90, -20, 4, 8, 6, -6, -24, -34, -38)
        .Turn("j_l_shoulder", 60, 70, 20, -40, -60, -60, -52, -34, -14, 0, 4).Turn("j_l_arm", 30, 30, 24, 20, 20, 20, 20, 18, 15, 12, 12)
        .Turn("j_r_thigh", 30, 20, -10, -40, -48, -46, -40, -28, -14, -7, -5)
        .Turn("j_r_leg", -90, -80, -50, -24, -18, -18, -18, -14, -8, -4, -3)
        .Point("j_r_foot", -30, -30, -30, -40, -44, -42, -34, -20, -6, 0, 0)
        .Turn("j_l_thigh", 80, 82, 80, 80, 80, 78, 70, 52, 30, 16, 10)
        .Turn("j_l_leg", -84, -86, -84, -84, -84, -82, -72, -52, -28, -13, -8).Point("j_l_foot", 0)
        .Hair(10, 0, -20, -20, 0, 10, 6, 2, 0, 0, 0)
        .Stand([0, 4, 16, 30, 36, 36, 32, 22, 10, 3, 0], 0)
        .Clip;

    /// <summary>Holds the weapon high and draws one long line with it at 0.5 s.</summary>
    static Clip Special() => New("Special", 1.1f)
        .Turn("j_spine1", 2, 10, 14, 14, 13, -20, -30, -30, -29, -26, -18, -10, -4, -1)
        .Turn("j_head", -2, -8, -12, -12, -11, 16, 24, 24, 23, 21, 14, 8, 4, 1)
        .Turn("j_r_shoulder", 60, 150, 176, 178, 176, 100, 70, 68, 66, 60, 40, 16, -2, -8)
        .Turn("j_r_arm", 20, 6, 0, 0, 0, 0, 0, 0, 2, 6, 14, 20, 24, 24)
        .Point("Weapon_R", 40, 80, 96, 100, 98, 10, -18, -20, -21, -24, -30, -35, -38, -38)
        .Turn("j_l_shoulder", 60, 140, 164, 166, 164, -30, -80, -82, -80, -70, -44, -18, 0, 4)
        .Turn("j_l_arm", 20, 14, 10, 10, 10, 20, 20, 20, 20, 20, 18, 15, 12, 12)
        .Turn("j_r_thigh", -8, -14, -16, -16, -16, -44, -54, -54, -53, -48, -34, -18, -8, -5)
        .Turn("j_r_leg", -6, -10, -12, -12, -12, -8, -6, -6, -6, -8, -10, -8, -4, -3)
        .Point("j_r_foot", 0, -4, -6, -6, -6, -34, -44, -44, -42, -36, -22, -8, 0, 0)
        .Turn("j_l_thigh", 16, 28, 34, 34, 34, 64, 70, 70, 69, 62, 44, 26, 14, 10)
        .Turn("j_l_leg", -16, -32, -40, -40, -40, -62, -66, -66, -65, -58, -40, -22, -11, -8).Point("j_l_foot", 0)
        .Hair(0, 6, 14, 18, 14, -30, -30, -8, 6, 6, 2, 0, 0, 0)
        .Stand([0, -4, -6, -6, -6, 24, 40, 41, 40, 34, 22, 10, 2, 0], 0)
        .Clip;

    /// <summary>Waves with the free hand, before the face: behind the head nobody would see it.</summary>
    static Clip Greet() => New("Greet", 1.4f)
        .Turn("j_spine1", -1, 5, 9, 9, 9, 9, 7, 0, -1).Turn("j_head", 1, -6, -10, -5, -10, -5, -9, 0, 1)
        .Turn("j_r_shoulder", -8).Turn("j_r_arm", 24).Point("Weapon_R", -38)
        .Turn("j_l_shoulder", 4, 84, 102, 92, 102, 92, 102, 56, 4).Turn("j_l_arm", 12, 14, 26, -20, 26, -20, 26, 16, 12)
        .Turn("j_r_thigh", -5).Turn("j_r_leg", -3).Point("j_r_foot", 0).Turn("j_l_thigh", 10).Turn("j_l_leg", -8).Point("j_l_foot", 0)
        .Hair(0, 4, -4, 4, -4, 4, -2, 0, 0)
        .Stand([0], 0, 0, 3, 0, 3, 0, 3, 0, 0)
        .Clip;

    /// <summary>Lifts something to the mouth.</summary>
    static Clip Use() => New("Use", 0.9f)
        .Turn("j_spine1", -1, 2, 6, 8, 8, 4, -1).Turn("j_head", 1, -4, -12, -14, -12, -4, 1)
        .Turn("j_r_shoulder", -8).Turn("j_r_arm", 24).Point("Weapon_R", -38)
        .Turn("j_l_shoulder", 4, 50, 88, 92, 90, 50, 4).Turn("j_l_arm", 12, 40, 46, 52, 48, 40, 12)
        .Turn("j_r_thigh", -5).Turn("j_r_leg", -3).Point("j_r_foot", 0).Turn("j_l_thigh", 10).Turn("j_l_leg", -8).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Makes room for the next of the party.</summary>
    static Clip Leave() => New("Leave", 0.4f)
        .Turn("j_spine1", -1, 8, 10, 4, -1).Turn("j_head", 1, -6, -8, -2, 1)
        .Turn("j_r_shoulder", -8).Turn("j_r_arm", 24).Point("Weapon_R", -38)
        .Turn("j_l_shoulder", 4, 80, 104, 80, 4).Turn("j_l_arm", 12, 14, 8, -10, 12)
        .Turn("j_r_thigh", -5).Turn("j_r_leg", -3).Point("j_r_foot", 0).Turn("j_l_thigh", 10).Turn("j_l_leg", -8).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;
}

/*
 * Builds the clips for the party's stage and for trying things on, once, when the type is
 * initialised. Each starts from New, gains rows of values joint by joint through Motion, and ends
 * by handing out its Clip. The order of rows matters: Point subtracts the turns of the joints
 * above as they are at that moment, so a row given to one of those later would tilt the result.
 * Stand reads both legs and feet and therefore comes last; LetDown, DrawUp and Sit set the height
 * of Root themselves instead.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How people move on screens that show only them: on the party's stage, and while they try things on.</summary>
public static class ScreenMotions
{
    /// <summary>How each place of the party waits: with the weapon up, with a hand on the hip, and sitting on the moon.</summary>
    public static IReadOnlyList<Clip> Waiting { get; } = [Cheer(), Rest(), Sit()];

    /// <summary>Like a puppet, down on its threads and up again.</summary>
    public static Clip LetDown { get; } = New("LetDown", 0.5f)
        .Shift("Root", [0], [420, 330, 220, 110, 36, -12, 0])
        .Turn("j_spine1", 0, 2, -2, 2, -4, -8, -1).Turn("j_head", -8, -6, -8, -4, 4, 4, 1)
        .Turn("j_r_shoulder", 60, 52, 60, 46, 20, -14, -8).Turn("j_r_arm", -40, -34, -40, -20, 10, 24, 24)
        .Turn("j_l_shoulder", 66, 58, 66, 50, 24, 0, 4).Turn("j_l_arm", -40, -34, -40, -20, 6, 14, 12)
        .Turn("j_r_thigh", -8, -2, -10, -4, 6, 20, -5).Turn("j_r_leg", -16, -22, -12, -18, -14, -40, -3).Point("j_r_foot", -30, -26, -30, -20, -4, 0, 0)
        .Turn("j_l_thigh", 14, 20, 10, 18, 20, 34, 10).Turn("j_l_leg", -20, -26, -14, -20, -20, -44, -8).Point("j_l_foot", -30, -26, -30, -20, -4, 0, 0)
        .Hair(-20, -26, -20, -14, 10, 8, 0)
        .Clip;

    /// <summary>
    /// Every row starts with the value on which LetDown ends, so a figure that was let down can be
    /// drawn up without a jump; change both together. The six heights lie 0.07 seconds apart: a
    /// small dip to -8 first, then faster and faster up to 480.
    /// </summary>
    public static Clip DrawUp { get; } = New("DrawUp", 0.35f)
        .Shift("Root", [0], [0, -8, 40, 150, 300, 480])
        .Turn("j_spine1", -1, -8, 2, -2, 2, 0).Turn("j_head", 1, 8, -6, -8, -6, -8)
        .Turn("j_r_shoulder", -8, -14, 30, 58, 52, 60).Turn("j_r_arm", 24, 24, -10, -38, -34, -40)
        .Turn("j_l_shoulder", 4, 0, 36, 64, 58, 66).Turn("j_l_arm", 12, 14, -10, -38, -34, -40)
        .Turn("j_r_thigh", -5, 14, -2, -8, -2, -10).Turn("j_r_leg", -3, -30, -16, -14, -22, -12).Point("j_r_foot", 0, 0, -20, -30, -26, -30)
        .Turn("j_l_thigh", 10, 26, 20, 12, 20, 10).Turn("j_l_leg", -8, -34, -20, -18, -26, -14).Point("j_l_foot", 0, 0, -20, -30, -26, -30)
        .Hair(0, 6, 10, 16, 12, 10)
        .Clip;

    /// <summary>Puts something on: turns like a card, holds still while it changes, and shows it.</summary>
    public static IReadOnlyList<Clip> TryingOn { get; } = [Spin(), Hold(), ShowOff()];

    /// <summary>
    /// Rows of a looping clip leave out the closing value, since Motion adds the first one again at
    /// the end. In Cheer, 104 and 110 over 1.8 seconds become 104 at 0, 110 at 0.9 and 104 at 1.8.
    /// A row with a single value holds for the whole clip.
    /// </summary>
    static Motion New(string name, float length, bool loops = false) => HumanMotions.New(name, length, loops);

    /// <summary>
    /// The weapon's angle is given by Point, so it sways only from 44 to 50 however the arm and
    /// back move.
    /// </summary>
    static Clip Cheer() => New("Cheer", 1.8f, true)
        .Turn("j_spine1", 2, 5).Turn("j_spine2", 1, 3).Turn("j_head", -3, -6)
        .Turn("j_r_shoulder", 104, 110).Turn("j_r_arm", 0, -4).Point("Weapon_R", 44, 50)
        .Turn("j_l_shoulder", -26, -22).Turn("j_l_arm", 74, 68)
        .Turn("j_r_thigh", -8, -10).Turn("j_r_leg", -2, -5).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 13, 15).Turn("j_l_leg", -7, -10).Point("j_l_foot", 0)
        .Hair(0, 5)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// Four values make the same sway twice in a loop: the back stands at 0, 2, 0, 2 and 0 again,
    /// 0.4 seconds apart.
    /// </summary>
    static Clip Rest() => New("Rest", 1.6f, true)
        .Turn("j_spine1", 0, 2, 0, 2).Turn("j_head", -4, -7, -4, -7)
        .Turn("j_r_shoulder", 66, 69, 66, 69).Turn("j_r_arm", 4, 6, 4, 6).Point("Weapon_R", 78, 80, 78, 80)
        .Turn("j_l_shoulder", -46, -52, -46, -52).Turn("j_l_arm", 96, 116, 96, 116)
        .Turn("j_r_thigh", -6, -7, -6, -7).Turn("j_r_leg", -2, -4, -2, -4).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 11, 12, 11, 12).Turn("j_l_leg", -7, -9, -7, -9).Point("j_l_foot", 0)
        .Hair(-2, 4, -2, 4)
        .Stand([0], 0)
        .Clip;

    /// <summary>On an edge that lies where the feet would stand.</summary>
    static Clip Sit() => New("Sit", 2, true)
        .Shift("Root", [-10], [-16, -14, -16, -14])
        .Turn("j_spine1", -2, 1, -2, 1).Turn("j_head", 4, -3, 4, -3)
        .Turn("j_r_shoulder", 40, 43, 40, 43).Turn("j_r_arm", 30, 33, 30, 33).Point("Weapon_R", 50, 54, 50, 54)
        .Turn("j_l_shoulder", 18, 22, 18, 22).Turn("j_l_arm", 26, 30, 26, 30)
        .Turn("j_r_thigh", 76, 78, 76, 78).Turn("j_r_leg", -84, -52, -76, -92).Point("j_r_foot", -14, 10, -10, -18)
        .Turn("j_l_thigh", 82, 80, 82, 80).Turn("j_l_leg", -56, -92, -84, -60).Point("j_l_foot", 8, -18, -12, 6)
        .Hair(0, 5, 0, 5)
        .Clip;

    /// <summary>
    /// Root is narrowed to a tenth at a quarter and at three quarters of the clip, which looks like
    /// a card seen twice on edge in one full turn. Rows may differ in length, as each is spread
    /// over the clip by itself. Feet at -16 have the toe lower than the heel, and Stand measures
    /// from the toe. The hop is highest, 14 units, at 0.18 seconds.
    /// </summary>
    static Clip Spin() => New("Equip01", 0.45f)
        .Stretch("Root", [1, 0.1f, 1, 0.1f, 1], [1])
        .Turn("j_spine1", -1, -4, -2, 2, 3, 3).Turn("j_head", 1, 4, 2, -4, -6, -6)
        .Turn("j_r_shoulder", -8, 20, 40, 50, 56, 58).Turn("j_r_arm", 24, 30, 40, 50, 54, 56)
        .Turn("j_l_shoulder", 4, 26, 46, 56, 62, 64).Turn("j_l_arm", 12, 24, 40, 50, 54, 56)
        .Turn("j_r_thigh", -5).Turn("j_r_leg", -3).Point("j_r_foot", -16)
        .Turn("j_l_thigh", 10).Turn("j_l_leg", -8).Point("j_l_foot", -16)
        .Turn("j_r_skirt1", 0).Stretch("j_r_skirt1", [1, 1.3f, 1.4f, 1.3f, 1.15f, 1], [1, 0.94f, 0.9f, 0.94f, 1])
        .Hair(0, -24, -30, -20, 6, 0)
        .Stand([0], 0, 8, 14, 10, 4, 0)
        .Clip;

    /// <summary>
    /// Starts with the back, head and arms where Spin leaves them, and stays near that pose for as
    /// long as it loops.
    /// </summary>
    static Clip Hold() => New("Equip02", 0.8f, true)
        .Turn("j_spine1", 3, 4).Turn("j_head", -6, -7)
        .Turn("j_r_shoulder", 58, 60).Turn("j_r_arm", 56, 58).Turn("j_l_shoulder", 64, 66).Turn("j_l_arm", 56, 58)
        .Turn("j_r_thigh", -5).Turn("j_r_leg", -3).Point("j_r_foot", 0).Turn("j_l_thigh", 10).Turn("j_l_leg", -8).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// Takes over from the pose of Hold and ends on the one that DrawUp starts from. At the second
    /// value, 0.21 seconds in, the knees bend, and Stand lowers the body so that the lower foot
    /// stays on the ground.
    /// </summary>
    static Clip ShowOff() => New("Equip03", 1.5f)
        .Turn("j_spine1", 3, -6, 5, 6, 5, 6, 5, -1).Turn("j_head", -6, 4, -8, -9, -8, -9, -8, 1)
        .Turn("j_r_shoulder", 58, 20, 122, 128, 126, 128, 124, -8).Turn("j_r_arm", 56, 50, 20, 16, 18, 16, 18, 24)
        .Point("Weapon_R", 10, -10, 78, 84, 82, 84, 80, -38)
        .Turn("j_l_shoulder", 64, 10, -24, -22, -24, -22, -24, 4).Turn("j_l_arm", 56, 60, 74, 70, 74, 70, 74, 12)
        .Turn("j_r_thigh", -5, 4, -8, -9, -8, -9, -8, -5).Turn("j_r_leg", -3, -24, -3, -4, -3, -4, -3, -3).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 10, 22, 13, 14, 13, 14, 13, 10).Turn("j_l_leg", -8, -30, -8, -9, -8, -9, -8, -8).Point("j_l_foot", 0)
        .Hair(0, 12, -10, 6, 0, 4, 0, 0)
        .Stand([0], 0)
        .Clip;
}

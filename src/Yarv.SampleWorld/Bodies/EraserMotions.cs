/*
 * Builds the clips of the eraser figure from short lists of key values for the joints in
 * EraserBody.Bones. Each clip starts in New, which sets the scale of both faces, so that one has
 * full size and the other shrinks to nothing; the clip's own method then chains its movements and
 * takes the finished Clip. Joint names have to match those of the skeleton.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How ケシゴロン waddles, punches and guards.</summary>
public static class EraserMotions
{
    /// <summary>
    /// The initialisers run each clip method once, when the type is first used, so later readers
    /// share the same Clip objects.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } = [Idle(), Walk(), Guard(), Damaged(), Dead()];

    /// <summary>For timelines.</summary>
    public static IReadOnlyList<Clip> Actions { get; } = [Punch()];

    /// <summary>Every clip shows one of the two faces.</summary>
    static Motion New(string name, float length, bool loops = false, bool hurts = false) =>
        new Motion(EraserBody.Bones, name, length, loops)
            .Stretch("j_face", [hurts ? 0 : 1], [hurts ? 0 : 1]).Stretch("j_hurt", [hurts ? 1 : 0], [hurts ? 1 : 0]);

    /// <summary>
    /// The arms turn by equal and opposite angles, while the body widens to 1.04 as it sinks to
    /// 0.95, which keeps its area nearly the same.
    /// </summary>
    static Clip Idle() => New("Idle", 1.2f, true)
        .Stretch("j_body", [1, 1.04f], [1, 0.95f]).Turn("j_top", 1, -1)
        .Turn("j_r_arm", 0, -8).Turn("j_l_arm", 0, 8)
        .Clip;

    /// <summary>
    /// The feet run half a cycle apart: at the second key the far foot is raised by 14 while
    /// passing x 0, at the fourth the near one. Root rises by 7 at just those two keys, so a change
    /// to one list has to be carried over to the others.
    /// </summary>
    static Clip Walk() => New("Walk", 0.7f, true)
        .Shift("Root", [0], [0, 7, 0, 7]).Turn("j_body", 7, 0, -7, 0).Turn("j_top", 4, -4, -8, 4)
        .Stretch("j_body", [1.05f, 0.98f, 1.05f, 0.98f], [0.94f, 1.04f, 0.94f, 1.04f])
        .Shift("j_r_foot", [14, 0, -14, 0], [0, 0, 0, 14]).Turn("j_r_foot", 8, 0, -14, 10)
        .Shift("j_l_foot", [-14, 0, 14, 0], [0, 14, 0, 0]).Turn("j_l_foot", -14, 10, 8, 0)
        .Turn("j_r_arm", -30, 0, 30, 0).Turn("j_l_arm", 24, 0, -24, 0)
        .Clip;

    /// <summary>Leans back for a long moment, then throws itself forward.</summary>
    static Clip Punch() => New("EraserPunch", 0.9f)
        .Shift("Root", [0, -8, -14, -16, 22, 26, 22, 12, 4, 0], [0, 0, 0, 2, 10, 0, 0, 0, 0, 0])
        .Turn("j_body", 0, 10, 15, 16, -20, -22, -16, -8, -2, 0).Turn("j_top", 0, 6, 10, 10, -16, -8, 2, 4, 1, 0)
        .Stretch("j_body", [1, 1.06f, 1.1f, 1.1f, 0.92f, 1.08f, 1.05f, 1, 1, 1], [1, 0.94f, 0.88f, 0.88f, 1.1f, 0.92f, 0.95f, 1, 1, 1])
        .Turn("j_l_arm", 0, 60, 110, 120, -24, -16, -10, 0, 0, 0)
        .Stretch("j_l_arm", [1, 1, 1, 1, 1.8f, 1.7f, 1.3f, 1, 1, 1], [1, 1, 1, 1, 1.3f, 1.3f, 1.1f, 1, 1, 1])
        .Turn("j_r_arm", 0, -30, -40, -40, 50, 40, 20, 0, 0, 0)
        .Clip;

    /// <summary>
    /// Both keys lie close together, such as 150 and 154 for the near arm, so the pose is held with
    /// only a slight movement.
    /// </summary>
    static Clip Guard() => New("Guard", 0.8f, true)
        .Stretch("j_body", [1.08f, 1.1f], [0.86f, 0.84f]).Turn("j_body", 3, 4).Turn("j_top", 2)
        .Turn("j_r_arm", 150, 154).Turn("j_l_arm", 66, 70)
        .Clip;

    /// <summary>
    /// Every list has five keys and ends on its rest value, 0 for shifts and turns and 1 for
    /// scales, so the figure finishes in its normal stance.
    /// </summary>
    static Clip Damaged() => New("Damaged", 0.4f, hurts: true)
        .Shift("Root", [0, -12, -10, -5, 0], [0, 10, 0, 0, 0]).Turn("j_body", 0, 18, 10, -4, 0).Turn("j_top", 0, 14, -8, 5, 0)
        .Stretch("j_body", [1, 0.88f, 1.12f, 0.97f, 1], [1, 1.1f, 0.9f, 1.03f, 1])
        .Turn("j_r_arm", 0, -70, -40, -10, 0).Turn("j_l_arm", 0, 70, 40, 10, 0)
        .Clip;

    /// <summary>Hops once and lands on its back.</summary>
    static Clip Dead() => New("Dead", 1, hurts: true)
        .Shift("Root", [0, -14, -30, -44, -50, -50, -50, -50], [0, 46, 56, 40, 58, 64, 62, 62]).Turn("Root", 0, 20, 52, 84, 94, 88, 90, 90)
        .Turn("j_top", 0, 12, 6, -10, 14, -6, 2, 0)
        .Stretch("j_body", [1, 0.9f, 0.96f, 1, 1.12f, 0.96f, 1.02f, 1], [1, 1.1f, 1.04f, 1, 0.9f, 1.04f, 0.98f, 1])
        .Turn("j_r_arm", 0, -60, -80, -70, -100, -84, -90, -90).Turn("j_l_arm", 0, 60, 80, 70, 100, 84, 90, 90)
        .Turn("j_r_foot", 0, 20, -20, 20, -20, 10, 0, 0).Turn("j_l_foot", 0, -20, 20, -20, 20, -10, 0, 0)
        .Clip;
}

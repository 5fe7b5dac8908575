/*
 * Supplies the tape snail's clips and the timeline of its attack. Besides walking and standing it
 * has guarded states, built on EyesIn, and a Broken loop with the shell knocked aside. The attack
 * winds the shell up in Wind and throws it forward in Press, while the timeline sets the sound and
 * the hit between the two.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>テープマイマイ slides behind its roll of tape, eyes in, until the roll breaks.</summary>
sealed class TapeSnailMotions() : MonsterMotions(SampleWorld.Monsters.TapeSnail, 90, -50)
{
    const string EyesIn = "eye_near x-8 y34; eye_far x-12 y34";
    /// <summary>
    /// Wind and Press say nothing of the shell, because each key of the attack adds a shell place
    /// and turn of its own.
    /// </summary>
    const string Wind = "all x-10; body w.94 h1.04; eye_near r-14; eye_far r-14; tape w.8; +tell";
    const string Press = "body w1.12 h.9; eye_near r-40 h.7; eye_far r-40 h.7; tape w1.5";
    const string Hurt = "all x-8 r-5; shell x-8 r-14; eye_near_hurt r-26; eye_far_hurt r-32; +hurt";
    const string Broken = "shell x-34 y6 r-50 w1.06 h.88; tape w1.9 h1.1; body w1.04 h.9; +hurt";

    /// <summary>
    /// Walk and GuardWalk turn the shell by 120, 240 and 360 and write out their last key. A full
    /// turn looks like none, so the loop starts over unseen, where a way back to 0 would spin the
    /// shell backwards.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.8f, loops: true).At(0).At(0.6f, "body h.96; shell y2 r2; eye_near r8; eye_far r4").At(1.2f, "shell r-2; eye_near r-4; eye_far r-8").Clip,
        Body.Act("Walk", 1.2f, loops: true)
            .At(0, "body w.96 h1.04").At(0.4f, "body w1.07 h.93; shell x-3 r120; eye_near r-10; eye_far r-12; tape w1.1").At(0.8f, "body w1.02 h.98; shell x4 r240; eye_near r8; eye_far r6; tape w.92")
            .At(1.2f, "body w.96 h1.04; shell r360").Clip,
        Body.Act("Guard", 1.2f, loops: true).At(0, $"{EyesIn}; body w.94 h.92; shell x10 y6 w1.05 h1.05").At(0.6f, $"{EyesIn}; body w.96 h.9; shell x10 y7 r4 w1.06 h1.04").Clip,
        Body.Act("GuardWalk", 0.6f, loops: true)
            .At(0, $"{EyesIn}; body w.94 h.92; shell x10 y6 w1.05 h1.05").At(0.2f, $"{EyesIn}; shell x10 y4 r120 w1.05 h1.05").At(0.4f, $"{EyesIn}; shell x10 y6 r240 w1.05 h1.05")
            .At(0.6f, $"{EyesIn}; body w.94 h.92; shell x10 y6 r360 w1.05 h1.05").Clip,
        Body.Act("Broken", 1, loops: true).At(0, $"{Broken}; eye_near_hurt r-30; eye_far_hurt r20").At(0.5f, $"{Broken}; eye_near_hurt r20; eye_far_hurt r-30").Clip,
        Damaged(Hurt),
        Dead(Hurt, 136, 180),
    ];

    /// <summary>
    /// The shell winds back to -900 by 0.8, then unrolls to -360, which is again a full turn and so
    /// matches the rest pose.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("TapeSnailPress", 1.7f)
            .At(0).At(0.12f, $"{Wind}; shell x-6 r-60").At(0.5f, $"{Wind}; shell x-12 r-420").At(0.8f, $"{Wind}; shell x-16 r-900")
            .At(0.92f, $"{Press}; shell x76 y-8 r-700").At(1.12f, $"{Press}; shell x84 r-560").At(1.4f, "shell x10 r-380; eye_near r10").At(1.7f, "shell r-360").Clip,
    ];

    internal override Timeline Attack => new Timeline().Motion("TapeSnailPress", 1.7f).Sound(0.1f, Cues.Unroll).Chase(16, 0.8f).Push(0.95f, 0).Sound(0.82f, Cues.Swing).Hit(0.86f, 0.25f, 1.8f, 1.4f, 0.1f, 0.1f, bone: Muzzle);
}

/*
 * Supplies the looping, hurt and dying clips of the sticky note, and its one attack, a hug. The
 * attack's clip goes from Calling, the warning, to Hugging, the blow, and the timeline plays it by
 * name with sounds, a chase and a hit timed to those poses.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>フワセン drifts up and down, and wants a hug.</summary>
sealed class StickyNoteMotions() : MonsterMotions(SampleWorld.Monsters.StickyNote, 40, -90)
{
    const string Calling = "all y-6 r-10; body w1.02 h1.1; arm_near y-16 r42 w1.3; arm_far x2 y-18 r-40 w1.3; +tell";
    const string Hugging = "all x10 y6 r16; body w1.06 h.86; arm_near x10 y20 r186 w1.4 h1.2; arm_far y2 r18 w1.5 h1.2; +hit";
    const string Hurt = "all r14; body w.9 h.9; arm_near r40; arm_far r-40; +hurt";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.8f, loops: true).At(0, "all r4").At(0.9f, "all y-12 r-3; body h1.03; arm_near r16; arm_far r-16").Clip,
        Body.Act("Walk", 1, loops: true).At(0, "all r10; body w1.03 h.97; arm_near r-14; arm_far r8").At(0.5f, "all y-12 r14; arm_near r14; arm_far r-14").Clip,
        Damaged(Hurt),
        Body.Act("Dead", 1).At(0, Hurt).At(0.25f, $"{Hurt}; all x20 y10 r-30").At(0.5f, $"{Hurt}; all x-20 y34 r34").At(0.75f, $"{Hurt}; all x10 y58 r-20 w.8 h.8").At(1, $"{Hurt}; all y80 r10 w.05 h.05").Clip,
    ];

    /// <summary>
    /// Begins and ends on the pose that opens Idle, so the hug joins on to it smoothly.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("StickyNoteHug", 1.5f)
            .At(0, "all r4").At(0.12f, Calling).At(0.4f, $"{Calling}; all y-14 r-14").At(0.7f, $"{Calling}; all y-4 r-16")
            .At(0.8f, Hugging).At(1.1f, $"{Hugging}; all x12 y8 r8").At(1.3f, "all y-10 r-6; arm_near r20; arm_far r-20").At(1.5f, "all r4").Clip,
    ];

    /// <summary>
    /// The hit at 0.76 falls between the last Calling key at 0.7 and the first Hugging key at 0.8;
    /// retime them together.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("StickyNoteHug", 1.5f).Sound(0.1f, Cues.Peel).Chase(16, 0.7f).Push(0.95f, 0).Sound(0.72f, Cues.Swing).Hit(0.76f, 0.25f, 1.5f, 1.3f, 0.1f, 0, bone: Muzzle);
}

/*
 * Gives one monster its clips and its attack, as poses at set times. States and Attacks build
 * their clips anew at each read, on the joints of the shared Body. Attack plays the splash by its
 * string name, so name and length must stay the same in both.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>フデダヌキ trots with its tail up. It turns its back on you before it splashes.</summary>
sealed class BrushTanukiMotions() : MonsterMotions(SampleWorld.Monsters.BrushTanuki, 60, -60)
{
    /// <summary>
    /// The w-1 on all mirrors the figure and the w-1 on head mirrors the head back, as -1 times -1
    /// is 1; so the back is shown while the head still looks ahead.
    /// </summary>
    const string Turned = "all x-14 w-1; head x8 y8 r-8 w-1; tail x-4 r4; tuft w1.2 h1.06; body w1.06 h.92; arm_near r20; arm_far r30; +angry; +tell";
    const string Sweep = "all x-44 w-1; head x8 y2 r10 w-1; tail y-8 r-62; tuft w.74; arm_near r-40; arm_far r-60; foot_far y-4 r-30; +angry; +hit";
    const string Hurt = "all r-10; head x-4 r-10; tail r-10; tuft r-64 w.9; arm_near r80; arm_far r-90; foot_far y-3 r-24; +hurt";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.4f, loops: true).At(0).At(0.6f, "body w1.03 h.96; head y3; tail r6; tuft r4; arm_near r5").At(0.8f, "body w1.03 h.97; head y3 r2; tail r9; tuft r10").Clip,
        Body.Act("Walk", 0.5f, loops: true)
            .At(0, "head r-2; tail r16; tuft r-6; foot_near x14 r-14; foot_far x-14 y-2 r16; arm_near r24; arm_far r-24")
            .At(0.125f, "all y-7 r3; head r3; tail r22; tuft r6; foot_near y2; foot_far y-8 r10")
            .At(0.25f, "head r-2; tail r16; tuft r-6; foot_near x-14 y-2 r16; foot_far x14 r-14; arm_near r-24; arm_far r24")
            .At(0.375f, "all y-7 r3; head r3; tail r22; tuft r6; foot_near y-8 r10; foot_far y2")
            .Clip,
        Damaged(Hurt),
        Dead(Hurt, 42),
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("BrushTanukiSplash", 1.15f)
            .At(0).At(0.12f, Turned).At(0.35f, $"{Turned}; tail x-4 r12").At(0.5f, $"{Turned}; tail x-4 r16")
            .At(0.58f, Sweep).At(0.78f, $"{Sweep}; tail y-8 r-68; tuft r-12 w.74")
            .At(0.95f, "all x-10 y-6; tail r20; tuft r12").At(1.15f).Clip,
    ];

    /// <summary>
    /// Only the times tie this to the clip: the splash sounds at 0.52, the hit is set for 0.56, and
    /// Sweep is reached at 0.58. Whoever moves one must move the others.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("BrushTanukiSplash", 1.15f).Sound(0.06f, Cues.Bristles).Chase(30, 0.48f).Push(0.6f, 0).Sound(0.52f, Cues.Splash).Hit(0.56f, 0.2f, 2.4f, 1.6f, 0.4f, 0.2f, bone: Muzzle);
}

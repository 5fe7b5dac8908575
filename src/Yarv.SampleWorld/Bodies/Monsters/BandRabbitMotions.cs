/*
 * Builds clips from pose strings that Body.Act reads part by part, and times the one attack
 * against its clip. The constants are shared fragments of poses; an entry appended for the same
 * part replaces the fragment's whole entry, not single values. Attack finds its clip by name, so
 * the moments in both must be changed together.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>ワゴピョン hops, and shoots itself off with its own ears. In the air it is a ball.</summary>
sealed class BandRabbitMotions() : MonsterMotions(SampleWorld.Monsters.BandRabbit, 40, -50)
{
    const string Aim = "body w1.24 h.62; ear_near x-24 y34 r-62 h1.1; ear_far x-30 y34 r-84 h1.1; foot_near x-8; foot_far x8; +tell";
    /// <summary>
    /// Scales both feet to nothing; a pose that doesn't name them brings them back to full size.
    /// </summary>
    const string NoFeet = "foot_near w0 h0; foot_far w0 h0";
    const string Shot = $"all x12 y-30 r28; body w.9 h1.14; ear_near x-26 y30 r-134 w.8 h1.25; ear_far x-50 y34 r-172 w.8 h1.25; {NoFeet}; +hit";
    const string Hurt = "all r-12; body w1.04 h.94; ear_near r-50 h.7; ear_far r60 h.7; foot_far y-4 r-20; +hurt";
    const string Streaming = $"ear_near x-26 y24 r-100 h1.1; ear_far x-44 y30 r-130 h1.1; {NoFeet}";

    /// <summary>
    /// Ball ends on a written r360: without that key the loop would close with the first pose and
    /// turn back from 180 to 0.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.2f, loops: true).At(0).At(0.5f, "body w1.04 h.94; ear_near y5 r-4; ear_far y5 r4").At(0.62f, "body w1.03 h.96; ear_near y5 r5; ear_far y5 r-6").Clip,
        Body.Act("Walk", 0.55f, loops: true)
            .At(0, "body w1.12 h.84; ear_near y12 r-16 h.9; ear_far y12 r-14 h.9")
            .At(0.12f, "all y-16; body w.94 h1.1; ear_near y-2 r-30 h1.1; ear_far y-2 r-34 h1.1; foot_near y4 r24; foot_far y4 r24")
            .At(0.28f, "all y-38; ear_near r4; ear_far r-4; foot_near y2 r-6; foot_far y2 r-6")
            .At(0.44f, "all y-12; body w.97 h1.05; ear_near y-4 r26 h1.1; ear_far y-4 r20 h1.1")
            .Clip,
        Body.Act("Ball", 0.6f, loops: true)
            .At(0, $"{Streaming}; body w.96 h1.05").At(0.3f, $"{Streaming}; all r180; body w1.05 h.96").At(0.6f, $"{Streaming}; all r360; body w.96 h1.05").Clip,
        Damaged(Hurt),
        Dead(Hurt, 48),
    ];

    /// <summary>
    /// The second Shot pose repeats x12 because its "all" replaces the first one; left out, x would
    /// glide back to 0.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("BandRabbitKick", 1.15f)
            .At(0).At(0.1f, Aim).At(0.3f, $"{Aim}; body x-5 w1.28 h.58").At(0.42f, Aim)
            .At(0.5f, Shot).At(0.74f, $"{Shot}; all x12 y-20 r56")
            .At(0.84f, "body w1.2 h.72; ear_near y20 r30; ear_far y20 r20").At(0.96f, "body w.95 h1.08; ear_near r-12; ear_far r-8").At(1.15f).Clip,
    ];

    /// <summary>
    /// The first push comes at 0.42, when the clip leaves Aim; 0.46 + 0.3 gives 0.76, when the push
    /// drops to 0.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("BandRabbitKick", 1.15f).Sound(0.04f, Cues.Stretch).Push(0.42f, 11).Push(0.76f, 0).Sound(0.42f, Cues.Swing).Hit(0.46f, 0.3f, 1.4f, 1.3f, 0.1f, 0.2f, bone: Muzzle);
}

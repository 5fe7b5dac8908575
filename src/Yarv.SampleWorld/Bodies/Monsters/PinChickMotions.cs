/*
 * Holds the poses of a hopping monster and the timeline of its leap. Attacks leads from Bow to Fly
 * and through the landing back to rest, and Attack plays that clip by name with the push, sound
 * and hit that belong to it.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>ガビョコ hops, its pin a beat late, and throws itself at you, needle first.</summary>
sealed class PinChickMotions() : MonsterMotions(SampleWorld.Monsters.PinChick, 30, -50)
{
    const string Bow = "all x-14 y-9 r28; body w1.1 h.84; pin y10; wing y4 r60; foot_near x4 y13 r-28; foot_far x2 y-4 r-28; +angry";
    const string Fly = "all x-34 y-36 r66; body w.95 h1.1; pin y-6 r10; wing r-40; foot_near y6 r30; foot_far y6 r20; +angry";
    const string Hurt = "all x8 r-12; pin x-20 y-36 r-40; wing y-8 r70; +hurt";

    /// <summary>
    /// In Walk the pin is highest at 0.38, at y-14, though the body was at its top at 0.24. Dead
    /// spins past a full turn, to r-460, while it shrinks, and so needs no height to lie at.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.3f, loops: true).At(0).At(0.45f, "body w1.03 h.95; pin y2; wing y2").At(0.65f, "body w1.03 h.95; pin y6; wing y3 r8").Clip,
        Body.Act("Walk", 0.5f, loops: true)
            .At(0, "body w1.1 h.86; pin y9; wing r8")
            .At(0.1f, "all y-12 r-4; body w.95 h1.08; pin y8; wing r-30; foot_near y4 r26; foot_far y4 r26")
            .At(0.24f, "all y-28; pin y-6; wing r-60; foot_near y2 r10; foot_far y2 r14")
            .At(0.38f, "all y-10 r5; pin y-14; wing r-20; foot_near r-12; foot_far r-12")
            .Clip,
        Damaged(Hurt),
        Body.Act("Dead", 0.7f).At(0, Hurt).At(0.3f, $"{Hurt}; all r-190 w.9 h.9").At(0.55f, $"{Hurt}; all r-380 w.5 h.5").At(0.7f, $"{Hurt}; all r-460 w.05 h.05").Clip,
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("PinChickHop", 1)
            .At(0).At(0.1f, $"{Bow}; +tell").At(0.32f, $"{Bow}; all x-18 y-7 r31; +tell").At(0.42f, $"{Bow}; +tell")
            .At(0.5f, Fly).At(0.64f, $"{Fly}; all x-30 y-24 r74")
            .At(0.72f, "all r20; body w1.14 h.8; pin y12; wing r30; +angry").At(0.84f, "all r-4; body h1.05; pin y-8").At(1).Clip,
    ];

    /// <summary>
    /// The entries need not stand in order of time, as each carries its own moment. The push lasts
    /// from 0.42, the last key of Bow, to 0.66, and the hit's 0.46 and 0.2 add up to that same end.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("PinChickHop", 1).Sound(0.04f, Cues.Rattle).Push(0.42f, 8).Push(0.66f, 0).Sound(0.42f, Cues.Swing).Hit(0.46f, 0.2f, 1.3f, 1.1f, 0.2f, 0.1f, bone: Muzzle);
}

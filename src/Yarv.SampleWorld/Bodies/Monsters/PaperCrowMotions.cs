/*
 * Keeps the poses of a flying monster and the timeline of its dive. Attacks builds the clip from
 * Aim, Dive and WingsDown; Attack plays it by name, moves the body along, and passes the timeline
 * through Skim for the ground checks. The keys of the clip and the moments in Attack have to
 * agree.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>オリガラス flaps, hangs still with its beak aimed, and dives.</summary>
sealed class PaperCrowMotions() : MonsterMotions(SampleWorld.Monsters.PaperCrow, 110, -100)
{
    /// <summary>
    /// A negative h turns the wings upside down, so the same drawings serve for the downstroke.
    /// </summary>
    const string WingsDown = "wing_near r8 w1.04 h-.6; wing_far h-.5";
    const string Aim = "all y-18 r16; head r16; wing_near r-10 h1.12; wing_far r6 h1.12; legs r-20; tail r8; +tell";
    const string Dive = "all x10 r44; head r-12; wing_near r-58 w.95 h1.05; wing_far r-66 h.9; tail r8; legs y-8 r-50 h.6";
    const string Hurt = "all r-22; head r-20; wing_near r34 h.6; wing_far r-10 h-.4; legs r30; +hurt";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 0.7f, loops: true).At(0, "legs r4").At(0.28f, $"all y-14; {WingsDown}; tail r-6; legs r-8; head r3").Clip,
        Body.Act("Walk", 0.8f, loops: true)
            .At(0, "all r8; legs r-30").At(0.2f, $"all y-12 r8; {WingsDown}; tail r-6; legs r-34; head r-4").At(0.4f, "all r8; wing_near r-14 h.9; wing_far r-10 h.9; legs r-30").Clip,
        Damaged(Hurt),
        Body.Act("Dead", 0.7f).At(0, Hurt).At(0.3f, $"{Hurt}; all r-200").At(0.55f, $"{Hurt}; all r-400 w.5 h.5").At(0.7f, $"{Hurt}; all r-470 w.05 h.05").Clip,
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("PaperCrowDive", 1.5f)
            .At(0).At(0.14f, Aim).At(0.36f, $"{Aim}; all y-24 r20").At(0.5f, $"{Aim}; all y-26 r22")
            .At(0.6f, Dive).At(0.95f, $"{Dive}; all x10 r36")
            .At(1.1f, $"all r-16; {WingsDown}; tail r10; legs r10").At(1.25f, "all r-8; wing_near h1.1; wing_far h1.1").At(1.38f, $"all y-10; {WingsDown}").At(1.5f).Clip,
    ];

    /// <summary>
    /// Push gives 11 at 0.5 and 0 at 1, which bounds the dive. Skim adds sixteen looks for the
    /// ground, from 0.54 in steps of 0.03 up to 0.54 + 15 * 0.03 = 0.99, just before
    /// InitMovePosition at 1. A longer dive needs more of them, or its end goes without.
    /// </summary>
    internal override Timeline Attack => Skim(new Timeline().Motion("PaperCrowDive", 1.5f).Sound(0.1f, Cues.Fold).Push(0, 0).Call(0.5f, "SetFallMovePosition", 4f).Push(0.5f, 11).Sound(0.5f, Cues.Swing)
        .Hit(0.54f, 0.45f, 1.4f, 1.3f, -0.2f, 0, bone: Muzzle).Call(1, "InitMovePosition").Push(1, 0));

    /// <summary>Looks out for the ground, so as not to dive into it.</summary>
    static Timeline Skim(Timeline dive) => Enumerable.Range(0, 16).Aggregate(dive, (timeline, look) => timeline.Call(0.54f + look * 0.03f, "GroundHitStopVelocity"));
}

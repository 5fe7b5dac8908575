/*
 * Keeps the poses of a running monster and the timeline of its charge. Stride and Counterstride
 * are joined to other poses in both Walk and the charge, so a change to them shows in both. Attack
 * plays the charge by name and has to keep to its keys.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>ケズリトカゲ scuttles. Its frill snaps open before it charges.</summary>
sealed class SharpenerLizardMotions() : MonsterMotions(SampleWorld.Monsters.SharpenerLizard, 100, -56)
{
    const string Threat = "body r-8; tail x-4 y4 r-4; frill_tell x-2 y-12; head x-2 y-12 r-4; leg_near_front y-6 r-30; leg_far_front y-6 r-30; +angry; +tell";
    const string Streaming = "body r4; head x8 y10 r12; frill x4 y6 r8 w1.4; tail y6 r-10; +angry";
    const string Hurt = "all r-8; head y-4 r-16; frill x4 r-40; tail r24; leg_near_front y-6 r-40; leg_far_front y-6 r-40; +hurt";
    /// <summary>
    /// Legs go in crosswise pairs, near back with far front and far back with near front.
    /// Counterstride swings each pair the other way, so the two must take turns to make steps.
    /// </summary>
    const string Stride = "leg_near_back r34; leg_far_back r-30; leg_near_front r-34; leg_far_front r30";
    const string Counterstride = "leg_near_back r-30; leg_far_back r34; leg_near_front r30; leg_far_front r-34";

    /// <summary>
    /// With 84 and 180, Dead rises to y-114 at r-72 and comes down at y-84, r-180.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.5f, loops: true).At(0).At(0.7f, "body h.97; head y2 r2; frill r3; tail r4").At(0.9f, "body h.97; head y2 r3; frill r8; tail r6").Clip,
        Body.Act("Walk", 0.36f, loops: true)
            .At(0, $"{Stride}; body r2; head r-3; tail r-4").At(0.09f, "all y-4; head y-2").At(0.18f, $"{Counterstride}; body r-2; head r3; tail r4 h.85").At(0.27f, "all y-4; head y-2").Clip,
        Damaged(Hurt),
        Dead(Hurt, 84, 180),
    ];

    /// <summary>
    /// The six running keys from 0.58 to 1.08 change legs every 0.1, where Walk takes 0.18.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("SharpenerLizardCharge", 1.6f)
            .At(0).At(0.06f, Threat).At(0.3f, $"{Threat}; all x-8; frill_tell x-2 y-12 r8").At(0.5f, $"{Threat}; all x-14; frill_tell x-2 y-12 r-6")
            .At(0.58f, $"{Streaming}; all x10; {Stride}").At(0.68f, $"{Streaming}; all x10 y-4; {Counterstride}").At(0.78f, $"{Streaming}; all x10; {Stride}")
            .At(0.88f, $"{Streaming}; all x10 y-4; {Counterstride}").At(0.98f, $"{Streaming}; all x10; {Stride}").At(1.08f, $"{Streaming}; all x10 y-4; {Counterstride}")
            .At(1.22f, "all x6 r-6; body w.96; head x-8 r-8; frill x6 r20; leg_near_front r-40; leg_far_front r-40").At(1.6f).Clip,
    ];

    /// <summary>
    /// Push drives it from 0.52 to 1.1, where LizardDash follows with 6. The call with 0 at 1.4
    /// belongs to that one and has to come before the clip is over at 1.6.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("SharpenerLizardCharge", 1.6f).Sound(0.04f, Cues.Crank).Push(0.52f, 9).Push(1.1f, 0).Sound(0.52f, Cues.Swing)
        .Hit(0.56f, 0.55f, 1.3f, 1.1f, -0.1f, 0, bone: Muzzle)
        .Call(1.1f, "LizardDash", 6f).Call(1.4f, "LizardDash", 0f);          // strong ones skid on
}

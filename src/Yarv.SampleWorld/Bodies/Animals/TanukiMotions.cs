/*
 * Builds the clips of the raccoon dogs from poses in text, and the timelines that play some of
 * them. States and Acts make new clips for the body they are given at each call. Blow and Wave
 * refer to the clips of Acts only by name and repeat their lengths, so a name or length changed in
 * one place has to be changed in the other. The times belong together as well: the jab's arm is
 * stretched at 0.13 and its hit begins at 0.12. Blow gives the uppercut for any place other than 0
 * and 1.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Raccoon dogs go on two legs and do nearly all that people do, only rounder.</summary>
static class TanukiMotions
{

    /// <summary>
    /// Rolled up, for "Roll" alone. It leaves "all" out, so that each key can add its own turn:
    /// r40, r200, r350. The clip then ends at r360 and not at 0, which looks the same but doesn't
    /// spin the body back on the last stretch.
    /// </summary>
    const string Ball =
        "neck y20 r24; head x-8 y14 r20; tail x16 r-50; foot_near x12 y-14 r-30; foot_far x-8 y-14 r30; r_arm r-50; l_arm r40";

    /// <summary>
    /// The squat from which leaps start and in which they land, and the base of both crouching
    /// clips. A change here shows in all of these, and in the roll, in getting up and in the
    /// uppercut. It has no "all" either, so keys can add one.
    /// </summary>
    const string Duck = "body w1.14 h.7; neck y22; head y6; tail r-12; r_arm r16; l_arm r10";
    /// <summary>
    /// The jab and the hook both begin and end in this pose, so one blow runs into the next without
    /// a jump. "Charge" sways around it.
    /// </summary>
    const string Guard = "r_arm r-60; l_arm r-34; neck r4";
    /// <summary>
    /// This one brings its own "all" and the hurt face. That is why the second key of "Dead", which
    /// needs another "all" to lay the body down, writes out the arms and the face instead of adding
    /// to this text.
    /// </summary>
    const string Hurt = "all x-10 r-10; neck r-8; tail r-20; r_arm r60; l_arm r-60; +hurt";

    /// <summary>By the names of the states that the game asks for.</summary>
    public static IReadOnlyList<Clip> States(MonsterBody body) =>
    [
        body.Act("Idle", 1.6f, loops: true)
            .At(0).At(0.5f, "body w1.03 h.96; neck y3; tail r8; r_arm r6; l_arm r-4").At(0.9f, "head r4; tail r2")
            .At(1.2f, "body w1.02 h.97; neck y2; tail r10; r_arm r4").Clip,
        Stride(body, "Walk", 0.56f, 20, 5, 0),
        Stride(body, "Run", 0.36f, 34, 12, 10),
        body.Act("JumpRise", 0.4f).At(0, Duck)
            .At(0.08f, "body w.92 h1.12; neck y-10; tail r-30; r_arm r-100; l_arm r-24; foot_near r24; foot_far r34").Hold(0.4f).Clip,
        body.Act("JumpFall", 0.5f, loops: true)
            .At(0, "neck y-4; tail r40; r_arm r-130; l_arm r-34; foot_near r-14; foot_far r-24")
            .At(0.25f, "neck y-4; tail r48; r_arm r-110; l_arm r-24; foot_near r-24; foot_far r-14").Clip,
        body.Act("Roll", 0.45f)
            .At(0, Duck).At(0.06f, $"{Ball}; all y30 r40").At(0.2f, $"{Ball}; all y30 r200").At(0.34f, $"{Ball}; all y30 r350")
            .At(0.38f, $"{Duck}; all r360").At(0.45f, "all r360").Clip,
        body.Act("Crouch", 1.2f, loops: true).At(0, Duck).At(0.6f, $"{Duck}; head y8 r4; tail r-4").Clip,
        body.Act("CrouchWalk", 0.6f, loops: true).At(0, $"{Duck}; foot_near x10; foot_far x-10")
            .At(0.3f, $"{Duck}; foot_near x-10; foot_far x10; head y9 r4").Clip,
        body.Act("Climb", 0.5f, loops: true).At(0, "r_arm r-150; l_arm r-90; foot_near y-8")
            .At(0.25f, "r_arm r-100; l_arm r-130; foot_far y-8").Clip,
        body.Act("Hang", 1, loops: true).At(0, "r_arm r-150; l_arm r-120; tail r-10")
            .At(0.5f, "r_arm r-150; l_arm r-120; tail r10; foot_near r10; foot_far r10").Clip,
        body.Act("Happy", 1)
            .At(0, "+glad").At(0.12f, $"{Duck}; +glad").At(0.28f, "all y-28; r_arm r-140; l_arm r-30; tail r-30; +glad")
            .At(0.42f, $"{Duck}; +glad")
            .At(0.58f, "all y-20; r_arm r-120; l_arm r-20; tail r20; +glad").At(0.72f, $"{Duck}; +glad").At(1).Clip,
        body.Act("Surprise", 0.7f).At(0).At(0.08f, "all y-26; neck y-8; head y-6; r_arm r-110; l_arm r-30; tail r-40 w1.2 h1.2")
            .At(0.24f, Duck).At(0.7f).Clip,
        body.Act("Angry", 1).At(0).At(0.14f, "body w1.1 h1.06; neck r12; r_arm r50; l_arm r60; tail r-40 w1.2 h1.2").Hold(0.8f)
            .At(1).Clip,
        body.Act("GetUp", 0.5f).At(0, $"{Duck}; +hurt").At(0.3f, $"{Duck}; head y6 r8").At(0.5f).Clip,
        body.Act("Charge", 0.4f, loops: true).At(0, Guard).At(0.2f, $"{Guard}; all y-3").Clip,
        body.Act("Damaged", 0.4f).At(0, Hurt).At(0.24f, Hurt).At(0.4f).Clip,
        body.Act("Dead", 0.6f).At(0, Hurt).At(0.35f, "all x-20 y18 r-92; r_arm r60; l_arm r-60; +hurt").Hold(0.6f).Clip,
    ];

    /// <summary>For timelines: a combo of three, and a wave.</summary>
    public static IReadOnlyList<Clip> Acts(MonsterBody body) =>
    [
        body.Act("TanukiJab", 0.4f).At(0, Guard).At(0.08f, "all x-6; neck r-10; r_arm r20; l_arm r-40")
            .At(0.13f, "all x16 r4; neck r10; r_arm x16 r-74 h1.3; r_hand w1.3 h1.3; l_arm r20").Hold(0.2f).At(0.4f, Guard).Clip,
        body.Act("TanukiHook", 0.42f).At(0, Guard).At(0.08f, "all x-4; neck r8; l_arm r50; r_arm r-20")
            .At(0.13f, "all x20 r6; neck r-8; l_arm x14 r-36 w1.3; l_hand w1.3 h1.3; r_arm r40").Hold(0.22f).At(0.42f, Guard).Clip,
        body.Act("TanukiUppercut", 0.6f)
            .At(0, Duck).At(0.1f, $"{Duck}; r_arm r50")
            .At(0.17f, "all x18 y-30 r-8; neck r-8; r_arm x10 r-130 h1.3; r_hand w1.5 h1.5; l_arm r40; tail r40; +glad").Hold(0.32f)
            .At(0.44f, Duck).At(0.6f).Clip,
        body.Act("TanukiWave", 1.2f)
            .At(0).At(0.15f, "r_arm r-150; head r-6; +glad").At(0.35f, "r_arm r-115; head r4; +glad")
            .At(0.55f, "r_arm r-150; head r-6; +glad").At(0.75f, "r_arm r-115; head r4; +glad")
            .At(0.95f, "r_arm r-140; +glad").At(1.2f).Clip,
    ];

    /// <param name="place">In the combo, from 0.</param>
    public static Timeline Blow(int place) => place switch
    {
        0 => new Timeline().Motion("TanukiJab", 0.4f).Chase(30).Sound(0.08f, Cues.Swing).Hit(0.12f, 0.1f, 2.6f, 1.8f, 1.2f, 0.7f).Open(0.2f),
        1 => new Timeline().Motion("TanukiHook", 0.42f).Chase(30).Sound(0.08f, Cues.Swing).Hit(0.12f, 0.1f, 2.8f, 1.8f, 1.3f, 0.7f)
            .Open(0.22f),
        _ => new Timeline().Motion("TanukiUppercut", 0.6f).Chase(30).Sound(0.12f, Cues.Swing)
            .Hit(0.16f, 0.12f, 2.8f, 2.6f, 1.2f, 1, shakes: true).Open(0.4f),
    };

    /// <param name="sign">The effect over its head.</param>
    public static Timeline Wave(int sign) => new Timeline().Motion("TanukiWave", 1.2f).Effect(0.1f, sign, 0, 2);

    /// <summary>
    /// Makes one looping gait of two steps, with keys at each quarter: for "Walk", 0.56 long, at 0,
    /// 0.14, 0.28 and 0.42. At 0 and at half, the feet stand apart and the limbs are mirrored; with
    /// a step of 20 the near foot goes from x10 to x-10. At the quarters between, the body rises by
    /// the bounce and the foot that comes forward is lifted: first the far one, then the near one.
    /// The lean is in all four keys, so that the body doesn't rock. Both gaits have even steps, so
    /// their halves, 10 and 17, are written without a fraction.
    /// </summary>
    static Clip Stride(MonsterBody body, string name, float length, float step, float bounce, float lean) => body
        .Act(name, length, loops: true)
        .At(0, $"all r{lean}; foot_near x{step / 2} r{-step}; foot_far x{-step / 2} y-3 r{step}; r_arm r{step}; l_arm r{-step}")
        .At(length / 4, $"all y{-bounce} r{lean}; foot_far y-9; tail r14; head r3")
        .At(length / 2, $"all r{lean}; foot_near x{-step / 2} y-3 r{step}; foot_far x{step / 2} r{-step}; r_arm r{-step}; l_arm r{step}")
        .At(length * 3 / 4, $"all y{-bounce} r{lean}; foot_near y-9; tail r14; head r-2").Clip;
}

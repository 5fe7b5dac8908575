/*
 * Holds the mushroom's poses as text, the clips for its states and the timeline of its attack.
 * Each state comes twice, once in the open and once under cover, where every key builds on Hidden.
 * The attack links the two: StampMushroomPuff starts from Hidden and brings the body out,
 * StampMushroomDuck takes it back to Hidden. Attack calls these clips by name and length, so both
 * must agree with Attacks.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>スタンプダケ creeps about under the card, only its cap above, and comes out to puff ink.</summary>
sealed class StampMushroomMotions() : MonsterMotions(SampleWorld.Monsters.StampMushroom, 50, -50)
{
    const string Hidden = "stem y24 h.3; cap y62 w1.08 h.8; +under";
    const string Peeping = "stem y24 w1.1 h.9; cap y32 w1.16 h.9; +under; +tell";
    /// <summary>
    /// Leaves out the +under that Hidden and Peeping carry, since the body is out by now.
    /// </summary>
    const string Puffing = "stem h1.35; cap y-20 r-4 w.96 h1.04; +hit";
    const string Hurt = "stem r-8 h.92; cap x-18 y-8 r-24; base r-4; +hurt";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.2f, loops: true).At(0).At(0.5f, "stem w1.04 h.95; cap y4 w1.03").At(0.65f, "stem w1.03 h.96; cap y5 r2 w1.03").Clip,
        Body.Act("Walk", 0.6f, loops: true)
            .At(0, "stem w1.08 h.88; cap y10 w1.05")
            .At(0.15f, "all y-12 r-6; stem h1.08; cap y-2 r5").At(0.3f, "all y-16 r4; stem h1.04; cap y-10 r-4").At(0.45f, "all y-4 r2; cap y-9").Clip,
        Body.Act("Under", 1.6f, loops: true).At(0, Hidden).At(0.8f, $"{Hidden}; cap y59 r2 w1.06 h.84").Clip,
        Body.Act("UnderWalk", 0.5f, loops: true).At(0, $"{Hidden}; cap y62 r-4 w1.08 h.8").At(0.25f, $"{Hidden}; cap y57 r4 w1.04 h.86").Clip,
        Damaged(Hurt, "DamageOut"),
        Body.Act("DamageUnder", 0.4f).At(0, $"{Hidden}; cap y66 w1.2 h.6").At(0.12f, $"{Hidden}; cap y50 r-10 w1 h.95").At(0.24f, $"{Hidden}; cap y64 r6 w1.1 h.75").At(0.4f, Hidden).Clip,
        Dead(Hurt, 50, name: "DeadOut"),
        Body.Act("DeadUnder", 0.8f).At(0, $"{Hidden}; cap y66 w1.2 h.6").At(0.2f, $"{Hidden}; cap y20 r-30").At(0.5f, $"{Hidden}; cap y60 r20").At(0.8f, $"{Hidden}; cap y70 w.05 h.05").Clip,
    ];

    /// <summary>
    /// Puff ends and Duck begins on a key without a pose, so one runs into the other without a
    /// jump.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("StampMushroomPuff", 1.7f)
            .At(0, Hidden).At(0.12f, Peeping).At(0.4f, $"{Peeping}; cap y28 w1.2 h.94").At(0.6f, $"{Peeping}; cap y36 w1.22 h.84")
            .At(0.7f, Puffing).At(0.95f, $"{Puffing}; cap y-12 r4; stem h1.2").At(1.1f, "stem w1.06 h.9; cap y10 w1.05").At(1.3f, "stem h1.04; cap y-4").At(1.7f).Clip,
        Body.Act("StampMushroomDuck", 1.6f)
            .At(0).At(0.5f, "stem w1.04 h.95; cap y4 w1.03").At(1).At(1.15f, "stem h1.1; cap y-9").At(1.35f, "stem y10 w1.1 h.6; cap y40 w1.1 h.9").At(1.42f, Hidden).Hold(1.6f).Clip,
    ];

    /// <summary>
    /// SetOutGround goes on at 0.6, the last Peeping key, just before the hit at 0.7 where Puffing
    /// begins. It goes off at 1.5 of the second motion, when Duck has been at Hidden since 1.42.
    /// Move these times together with the keys.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("StampMushroomPuff", 1.7f).Sound(0.1f, Cues.Squeak).Chase(7, 0.12f).Push(0.6f, 0).Call(0.6f, "SetOutGround", true).Sound(0.66f, Cues.Splash).Hit(0.7f, 0.3f, 3.4f, 1.6f, 0, 0.6f)
        .Motion("StampMushroomDuck", 1.6f).Call(1.5f, "SetOutGround", false);
}

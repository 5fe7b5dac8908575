/*
 * Gives a monster that shoots its poses by time and the timeline of its one attack. States and
 * Attacks make the clips; Attack plays the spit by name and sets the shot among its keys. A change
 * to the clip's name, length or keys has to be made in Attack too.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>ノリガエル sits, and hops a little. Its throat swells before it spits.</summary>
sealed class GlueFrogMotions() : MonsterMotions(SampleWorld.Monsters.GlueFrog, 84, -72)
{
    const string Swollen = "body w1.04 h.94; head x-10 y2 r-14; throat_tell w1.1 h1.1; +tell";
    const string Spit = "all x-18; body r-6 w.96; head x-6 y-2 r-6; leg_near w1.1; +hit";
    const string Hurt = "all r-8; head r-10; cap x-4 y-26 r-26; leg_near r10; +hurt";

    /// <summary>
    /// The cap lags behind: in Walk it is still at y-12 at 0.48, when the body is nearly down, and
    /// drops to y4 only at 0.56.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.6f, loops: true).At(0).At(0.7f, "body w1.03 h.95; head y4; cap y1").At(0.9f, "body w1.03 h.96; head y4; cap y3").Clip,
        Body.Act("Walk", 0.7f, loops: true)
            .At(0, "body w1.08 h.88; head y8; cap y3")
            .At(0.15f, "all y-14 r-8; body w.95 h1.08; head y-4; leg_near r30 w1.1; leg_far r30; cap y4")
            .At(0.32f, "all y-30; head y-2; cap y-6; leg_near r16; leg_far r16")
            .At(0.48f, "all y-8 r6; cap y-12; leg_near r-8; leg_far r-8")
            .At(0.56f, "body w1.1 h.86; head y9; cap y4").Clip,
        Damaged(Hurt),
        Dead(Hurt, 46),
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act("GlueFrogSpit", 1.3f)
            .At(0).At(0.12f, $"{Swollen}; throat_tell w.6 h.6").At(0.4f, Swollen).At(0.6f, $"{Swollen}; head x-12 y4 r-18; throat_tell w1.2 h1.2")
            .At(0.68f, Spit).At(0.9f, $"{Spit}; head x2 y2 r6").At(1.1f, "body w1.04 h.95; head y4").At(1.3f).Clip,
    ];

    /// <summary>
    /// The shot at 0.64 falls between the widest throat at 0.6 and Spit at 0.68. EndCoreEffect
    /// shares its moment, so that the effect begun at 0.1 ends with the shot; move the two
    /// together.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("GlueFrogSpit", 1.3f).Sound(0.1f, Cues.Gurgle).Call(0.1f, "PlayCoreEffect", (0.35f, 0.43f))
        .Call(0.64f, "EndCoreEffect").Shoot(0.64f, 12, MonsterSkills.BulletOf(Monster)).Call(1.2f, "ChargeStamina");
}

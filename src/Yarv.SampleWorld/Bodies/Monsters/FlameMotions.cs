/*
 * Serves two monsters with one set of poses, told apart by isLower, which picks the monster, the
 * clip's name and the number of shots. Attacks makes the clip and Attack plays it, both taking the
 * name from Blow.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The faces of ハリボテ大王's flames. The upper one lets sparks rain, the lower one blows them along the floor.</summary>
sealed class FlameMotions(bool isLower) : MonsterMotions(isLower ? SampleWorld.Monsters.LowerFlame : SampleWorld.Monsters.UpperFlame, 30, 20)
{
    string Blow => isLower ? "LowerFlameBlow" : "UpperFlameBlow";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 1.1f, loops: true).At(0).At(0.55f, "face y-4 w1.04 h.95").Clip,
        Body.Act("Damaged", 0.4f).At(0, "+hurt").At(0.1f, "face_hurt r-12; +hurt").At(0.2f, "face_hurt r12; +hurt").At(0.4f).Clip,
        Body.Act("Dead", 0.3f).At(0, "+hurt").At(0.3f, "face_hurt w.1 h.1; +hurt").Clip,
    ];

    /// <summary>
    /// The key at 1.31 comes just 0.01 after the one that holds face at w0 h0, so the face is back
    /// at once instead of growing until 1.8.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act(Blow, 1.8f)
            .At(0, "+tell").At(0.2f, "face_tell w1.2 h1.2; +tell").At(0.5f, "face_tell w1.15 h1.2 y-4; +tell").At(0.85f, "face_tell w1.4 h1.4; +tell")
            .At(0.95f, "face w0 h0; face_tell w1.1 h1.1 x10").At(1.3f, "face w0 h0; face_tell x4").At(1.31f).At(1.8f).Clip,
    ];

    internal override Timeline Attack
    {
        get
        {
            var bullet = MonsterSkills.BulletOf(Monster);
            // The lower flame shoots once, with 0; the upper one three times, with 30, 5 and -30,
            // each 0.06 after the last.
            var blow = new Timeline().Motion(Blow, 1.8f).Sound(0.2f, Cues.Crackle).Shoot(0.92f, isLower ? 0 : 30, bullet);
            return isLower ? blow : blow.Shoot(0.98f, 5, bullet).Shoot(1.04f, -30, bullet);
        }
    }
}

/*
 * Plays a golem's death: entry also puts the standby effect on the head, and the finish check
 * waits for whichever of the two falls was chosen.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A golem falls. With its core open, it does so in another way.</summary>
public sealed class GolemStateDying : BossMonsterStateDying
{
    const string DeathEffectParent = "Root/j_breast/j_head";

    static readonly int DeadUnder = Crc32.Of("DeadUnder");

    public override void OnEnter()
    {
        base.OnEnter();
        // Without a living head transform the effect is skipped and the death goes on.
        if (OwnerBossBase.SearchTransform(DeathEffectParent).Alive() is { } head)
            EffectManager.I.Create(OwnerBossBase.DeathStandbyEffectId, head, Vector3.Zero);
    }

    protected override void PlayDeadAnimation() =>
        Animation.PlayAnime(((Golem)Owner).CoreOpenMode ? DeadUnder : AnimationID.Dead, false);

    /// <summary>
    /// With the core open DeadUnder plays instead of AnimationID.Dead, so its end must be awaited
    /// here as well; with the core closed this extra condition holds at once.
    /// </summary>
    protected override bool CheckFinish() => base.CheckFinish() && !Animation.IsPlaying(DeadUnder);
}

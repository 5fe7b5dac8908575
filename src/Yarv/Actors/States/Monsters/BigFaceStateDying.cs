/*
 * Adds an effect to the usual death of a boss, fixed to a part of the head. If that part isn't
 * found, the death goes on without the effect.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Something comes out of the dying face.</summary>
public sealed class BigFaceStateDying : BossMonsterStateDying
{
    const string DeathEffectParent = "Root/j_head/j_tangue";

    static readonly Vector3 Offset = new(-1, 2, 0);
    static readonly Vector3 Scale = new(0.6f, 0.6f, 1);

    public override void OnEnter()
    {
        base.OnEnter();
        if (OwnerBossBase.SearchTransform(DeathEffectParent).Alive() is { } tongue)
            EffectManager.I.Create(OwnerBossBase.DeathStandbyEffectId, tongue, Offset, static effect => effect.LocalScale = Scale);
    }
}

/*
 * Requests an effect during setup and creates it at the origin of the world when its turn comes,
 * unless the talk is skipped.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>An effect in the middle of the world.</summary>
public sealed class TalkEventPLAYEFFECT : TalkStep
{
    int effectId;
    IWaitable? load;

    /// <summary>
    /// With id 0 nothing is requested, so load stays null and setup counts as ended.
    /// </summary>
    public override bool IsSetupEnd => load is not { Waiting: true };

    protected override void Setup(TalkLine line)
    {
        effectId = line.Int(TalkLine.Value);
        if (effectId != 0)
            load = EffectManager.I.BulkLoadRequest([effectId]);
    }

    protected override void Do()
    {
        if (effectId != 0 && !IsSkip)
            EffectManager.I.Create(effectId, Vector3.Zero, Quaternion.Identity);
    }
}

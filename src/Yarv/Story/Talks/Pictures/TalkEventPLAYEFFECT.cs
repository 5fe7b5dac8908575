using System.Numerics;

namespace Yarv;

/// <summary>An effect in the middle of the world.</summary>
public sealed class TalkEventPLAYEFFECT : TalkStep
{
    int effectId;

    protected override void Setup(TalkLine line) => effectId = line.Int(TalkLine.Value);

    protected override void Do()
    {
        if (effectId != 0 && !IsSkip)
            EffectManager.I.Create(effectId, Vector3.Zero, Quaternion.Identity);
    }
}

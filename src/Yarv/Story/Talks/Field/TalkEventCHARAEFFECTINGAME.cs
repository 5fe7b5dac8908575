/*
 * Creates an effect at the character's position plus the offset in cells 8 to 10 and scales it by
 * his base scale. The creation callback keeps a ticket, through which Release destroys the effect.
 * A skipped talk creates none.
 */
using System.Numerics;

namespace Yarv;

/// <summary>An effect at somebody in the field. It goes with the talk.</summary>
public sealed class TalkEventCHARAEFFECTINGAME : TalkFieldStep
{
    int effectId;
    Vector3 offset;
    EffectTicket? playing;

    protected override int LeastCells => 11;

    public override void Release()
    {
        // The manager may already be gone at the release, so IsValid is asked before the singleton
        // is used.
        if (playing?.Effect is { } effect && effect != null && EffectManager.IsValid)
            EffectManager.I.Destroy(effect);
    }

    protected override void Read(TalkLine line) => (effectId, offset) = (line.Int(7), new Vector3(line.Float(8), line.Float(9), line.Float(10)));

    protected override void Do(Character character)
    {
        if (!IsSkip)
            EffectManager.I.Create(effectId, character.Transform.Position + offset, Quaternion.Identity, effect =>
            {
                effect.LocalScale = new Vector3(character.BaseScale);
                playing = new EffectTicket(effect);
            });
    }
}

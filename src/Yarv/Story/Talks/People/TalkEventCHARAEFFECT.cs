/*
 * Plays one effect at the flagged places and, unless cell 7 says otherwise, holds the talk until
 * the effects are gone; a skip leaves it out.
 */
using System.Collections;
using System.Collections.Generic;

namespace Yarv;

/// <summary>An effect at one or more of the main places.</summary>
public sealed class TalkEventCHARAEFFECT : TalkEventBase
{
    /// <summary>Before the people.</summary>
    const float Depth = 2;

    TargetPositionFlag places;
    int effectId;
    bool isAwaited = true;
    float scale = 1;

    public override IEnumerator? Play() => IsSkip ? null : WithoutTaps(PlayEffects());

    protected override void Setup(TalkLine line)
    {
        (places, effectId) = (line.Places(), line.Int(6));
        // A line without cell 7 waits; once the cell is there, anything but the exact text TRUE
        // turns the wait off.
        if (line.Holds(7))
            isAwaited = line[7] == "TRUE";
        if (line.Holds(8))
            scale = line.Float(8);
    }

    IEnumerator PlayEffects()
    {
        List<EffectTicket> playing = [];
        yield return Panel.PlayEffect(effectId, places, scale, effects =>
        {
            foreach (var effect in effects)
            {
                effect.LocalPosition = effect.LocalPosition with { Z = Depth };
                playing.Add(new EffectTicket(effect));
            }
        });
        // Ends when no ticket has an effect left, so an empty list, with nothing created, ends it
        // at once.
        while (isAwaited && playing.Exists(static one => one.Effect != null))
            yield return null;
    }
}

/*
 * Setup reads the type, time and colour, Play starts the fade, and Release takes a tint off again.
 * A skipped line never waits: a tint is set with a time of 0, while for any other type the panel
 * only notes whether it was In.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Covers or uncovers the screen, or tints the field. A tint goes with the talk.</summary>
public sealed class TalkEventFADE : TalkEventBase
{
    TransitionType type;
    float duration;
    Color colour;
    bool isPlayed;

    public override IEnumerator? Play()
    {
        isPlayed = true;
        if (!IsSkip)
            return WithoutTaps(Fade());
        if (type == TransitionType.Custom)
            CommonEventAction.StartFade(type, colour, 0);
        else
            Panel.IsNeedFadeInAfterSkip = type == TransitionType.In;
        return null;
    }

    public override void Release()
    {
        // A line that was never played has set no tint, so there is nothing to reset.
        if (isPlayed && type == TransitionType.Custom)
            CommonEventAction.ResetFade();
    }

    protected override void Setup(TalkLine line)
    {
        (type, duration) = ((TransitionType)line.Int(TalkLine.Param1), line.Float(6));
        colour = new Color(Share(7), Share(8), Share(9), line.Holds(10) ? Share(10) : 1);

        // Cells count from 0 to 255: 51 gives 0.2, and 300 is held at 1.
        float Share(int cell) => System.Math.Clamp(line.Float(cell) / 255, 0, 1);
    }

    IEnumerator Fade()
    {
        yield return new WaitForCallback(done => CommonEventAction.StartFade(type, colour, duration, done, isLoad: false));
    }
}

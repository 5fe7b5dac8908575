/*
 * Fades the music to a share of its full volume and holds the talk until then if asked; a skipped
 * talk gets the new volume at once.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>Dims the music until the talk ends.</summary>
public sealed class TalkEventFADEBGM : TalkEventBase
{
    bool isAwaited;
    float rate;
    float duration;

    public override IEnumerator? Play()
    {
        // The rate counts from the volume the controller returns: 0.8 at a rate of 0.5 fades to
        // 0.4.
        var full = Controller.HoldMusicVolume();
        if (isAwaited && !IsSkip)
            return WithoutTaps(Fade(full));
        SoundManager.I.BGMFade(full * rate, IsSkip ? 0 : duration);
        return null;
    }

    protected override void Setup(TalkLine line) =>
        (isAwaited, rate, duration) = (line.Flag(TalkLine.Param1), line.Float(6), line.Holds(7) ? line.Float(7) : 0);

    IEnumerator Fade(float full)
    {
        yield return new WaitForCallback(done => SoundManager.I.BGMFade(full * rate, duration, done));
    }
}

/*
 * Shakes the main camera of the field and, if the line asks for it, holds the talk for as long as
 * the shaking lasts. A skipped talk does neither.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Shakes the view of the field.</summary>
public sealed class TalkEventSHAKECAMERA : TalkEventBase
{
    Vector2 rate;
    float duration;
    bool fades;
    bool isAwaited;

    public override IEnumerator? Play()
    {
        if (IsSkip)
            return null;
        // Another kind of camera doesn't shake, but an awaited step still takes its time.
        if (CameraManager.I.MainCamera is CharacterCamera camera)
            camera.ShakeEvent(rate, duration, fades);
        return isAwaited ? WaitForEnd() : null;
    }

    protected override void Setup(TalkLine line)
    {
        (fades, isAwaited) = (line.Flag(TalkLine.Param1), line.Flag(TalkLine.Param2));
        (rate, duration) = (new Vector2(line.Float(6), line.Float(7)), line.Float(8));
    }

    IEnumerator WaitForEnd()
    {
        yield return Wait.Seconds(duration);
    }
}

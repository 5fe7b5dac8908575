/*
 * Moves the board when the line is played, with or without waiting for it. Both ways hand IsSkip
 * on to the panel.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>Slides the front board in or out.</summary>
public sealed class TalkEventENABLEDTALKUI : TalkEventBase
{
    bool isShown;
    bool isAwaited;

    public override IEnumerator? Play()
    {
        if (isAwaited)
            return WithoutTaps(Slide());
        Panel.ToggleTalkUI(isShown, IsSkip, null);
        return null;
    }

    protected override void Setup(TalkLine line) => (isShown, isAwaited) = (line[TalkLine.Param1] == "TRUE", line[TalkLine.Param2] == "TRUE");

    IEnumerator Slide()
    {
        // The talk goes on only when the panel calls done; the other way passes null and returns
        // at once.
        yield return new WaitForCallback(done => Panel.ToggleTalkUI(isShown, IsSkip, done));
    }
}

/*
 * Pops a monolog, waits until it reports its end and leaves it standing for ReadTime seconds.
 * Meanwhile the panel ignores auto mode and sends taps to Hurry. The finally block in Show closes
 * the words and gives the panel back, also when the enumerator is disposed early.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Words without a balloon fade in over the field, line by line, and go by themselves.</summary>
public sealed class TalkEventDRAWCUSTOMBALLOON : TalkEventBase
{
    const double ReadTime = 2;

    string text = "";
    bool stopsSkip;
    EventMessageCustomBalloon? balloon;

    public override IEnumerator? Play()
    {
        // A skip passes the words over unless Param1 forbids it; in that case the skip itself ends
        // here, so that they are seen.
        if (IsSkip && !stopsSkip)
            return null;
        Controller.StopSkip(false);
        return Show();
    }

    public override void Release()
    {
        if (balloon != null)
            balloon!.CloseMessage();
        // Show calls Release at its own end, so the field is cleared and a later call does not
        // close the message twice.
        balloon = null;
    }

    protected override void Setup(TalkLine line) => (stopsSkip, text) = (line.Flag(TalkLine.Param1, true), line[TalkLine.Value]);

    IEnumerator Show()
    {
        (Panel.IgnoreAutoMode, Panel.OnClickTalkEventBaseFunc) = (true, Hurry);
        UIManager.I.MessageBalloons.SetVisible(true);
        try
        {
            yield return new WaitForCallback(done => UIManager.I.MessageBalloons.PopMonolog(text, Look(), centering: false, popped => balloon = popped, done));
            yield return Wait.Seconds(ReadTime);
        }
        finally
        {
            Release();
            // The panel and the UIManager can both be gone when this runs, so each is checked
            // first.
            if (Panel != null)
                (Panel.IgnoreAutoMode, Panel.OnClickTalkEventBaseFunc) = (false, null);
            if (UIManager.IsValid)
                UIManager.I.MessageBalloons.SetVisible(false);
        }
    }

    void Hurry()
    {
        if (balloon != null)
            balloon.SkipOneAmimation();
    }

    static CustomBalloonData Look() => new()
    {
        displayMode = EventMessageCustomBalloon.DisplayMode.FADE_LINE, fadeDuration = 1, textColor = Color.White, textSize = 30, sendCharSpeed = 0.08f,
        outlineColor = Color.Black, isNotNextCursor = true, textAnchor = TextAlignment.UpperCentre, kerning = 0.3f, lineSpacing = 1.3f,
    };
}

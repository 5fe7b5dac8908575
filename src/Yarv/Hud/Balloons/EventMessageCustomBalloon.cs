/*
 * Writes or fades in a story's text at a fixed place and reports when it can be read. SetupNoClose
 * places and styles it, then starts a TextWriter and, depending on the mode, an opening tween.
 * OnFrame advances the writer and moves from OPENNING to OPENED only when both have finished.
 * UpdateMessage goes back to OPENNING with another text, while CloseMessage plays the closing
 * tween and destroys the object. The skip methods only hurry these tweens and the writer.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A text that a story puts at a fixed place of the screen, with or without a balloon around it.</summary>
public sealed class EventMessageCustomBalloon : PanelBase
{
    const double PopTime = 0.5;
    const double PaperTime = 0.2;
    const double RubyTime = 1;

    /// <summary>Seconds for an empty line.</summary>
    const double WaitTimePerLine = 0.5;

    [Stored] public RectTransform BgTransform;
    [Stored] public RectTransform EdgeTransform;
    [Stored] public YarvText MessageText;
    [Stored] public Image NextImage;

    /// <summary>
    /// Set up by WriteLines alone, so FADE_LINE is the one mode that sounds.
    /// </summary>
    readonly TalkTypingSound typingSound = new();

    /// <summary>When each line is written, in a text that comes line by line.</summary>
    readonly List<double> lineEnds = [];

    /// <summary>
    /// SetupNoClose replaces it once the mode has settled the speed. This first one is there
    /// because SetText starts a writer before that.
    /// </summary>
    TextWriter writer = new(0);
    /// <summary>
    /// Kept after it has run: it runs again whenever a text from UpdateMessage is fully shown.
    /// </summary>
    Action? onDisplayed;
    DisplayMode displayMode;
    /// <summary>
    /// Holds the opening animation and, after CloseMessage, the closing one. NOMAL_SEQUENCE has
    /// none until it closes.
    /// </summary>
    Tween? openTween;
    Tween? change;
    float fadeDuration;
    /// <summary>
    /// Share of the paper's width at which the tail sits. With 0.25 and a paper 200 wide it stands
    /// 50 left of the middle.
    /// </summary>
    float edge;
    bool isNotNext;

    public enum DisplayMode
    {
        /// <summary>The whole text fades in.</summary>
        FADE_ALL = 0,

        /// <summary>It pops up and is written.</summary>
        POP_SEQUENCE = 1,

        /// <summary>It fades in while it is written.</summary>
        FADE_SEQUENCE = 2,

        /// <summary>It is written.</summary>
        NOMAL_SEQUENCE = 3,

        /// <summary>It is written line by line, with rests for empty ones.</summary>
        FADE_LINE = 4,
    }

    public enum BalloonProccess
    {
        OPENNING = 0,
        OPENED = 1,
        CLOSING = 2,
    }

    public BalloonProccess Proccess { get; private set; }

    /// <summary>The balloon is opening, closing or taking another text.</summary>
    public bool IsAnimation => openTween is { Alive: true } || change is { Alive: true };

    /// <summary>The key is for the talk.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="onDisplayedCallback">Runs when the whole text can be read.</param>
    public void SetupNoClose(string text, CustomBalloonData data, Action? onDisplayedCallback)
    {
        (onDisplayed, isNotNext) = (onDisplayedCallback, data.isNotNextCursor);
        (fadeDuration, displayMode) = (data.fadeDuration, data.displayMode);
        Transform.LocalPosition = new Vector3(data.position, 0);
        Dress(data);
        SetText(text);
        ShowPaper(data);
        var isWhole = displayMode is DisplayMode.FADE_ALL or DisplayMode.FADE_LINE;
        // Speed 0 ends the writer at once, which leaves the showing to the tween: the colour in
        // FADE_ALL, the limits of the single lines in FADE_LINE.
        writer = new TextWriter(isWhole ? 0 : data.sendCharSpeed);
        writer.Start(MessageText.GetNonTagLength());
        openTween = displayMode switch
        {
            DisplayMode.POP_SEQUENCE => Transform.ScaleTo(1, PopTime).From(Vector3.UnitZ).Ease(Ease.OutBack),
            DisplayMode.FADE_ALL or DisplayMode.FADE_SEQUENCE => Fade(data.textColor with { A = 0 }, data.textColor),
            DisplayMode.FADE_LINE => WriteLines(data.sendCharSpeed),
            _ => null,
        };
    }

    /// <summary>
    /// Only the text changes; the opening animation isn't repeated. The writer keeps its speed, so
    /// in FADE_ALL and FADE_LINE the new text comes whole.
    /// </summary>
    public void UpdateMessage(string text, bool argIsNotNext)
    {
        isNotNext = argIsNotNext;
        // A longer text makes the balloon shrink to 0.8 before it springs back, a shorter or
        // equally long one makes it swell to 1.2.
        var isLonger = MessageText.GetNonTagLength() < text.Length;
        // Otherwise the callback of an earlier change could still put its older text in.
        change?.Kill();
        change = new TweenSequence()
            .Append(Transform.ScaleTo(isLonger ? 0.8f : 1.2f, 0.05).Ease(isLonger ? Ease.OutBack : Ease.InBack))
            .Callback(() => SetText(text))
            .Append(Transform.ScaleTo(1, 0.05))
            .On(this);
    }

    /// <summary>It goes for good.</summary>
    public void CloseMessage(Action? onComplete = null)
    {
        // A second call is dropped together with its onComplete.
        if (Proccess == BalloonProccess.CLOSING)
            return;
        // This also halts OnFrame, so a text closed while it is being written never reports that
        // it was displayed.
        Proccess = BalloonProccess.CLOSING;
        NextImage.Object.Active = false;
        typingSound.Stop();
        openTween?.Kill();
        // The fade starts from the present colour, so closing in the middle of fading in doesn't
        // make the text jump.
        openTween = displayMode == DisplayMode.POP_SEQUENCE
            ? Transform.ScaleTo(0, PopTime).Ease(Ease.InBack)
            : Fade(MessageText.Color, MessageText.Color with { A = 0 });
        openTween.OnComplete(() =>
        {
            Destroy(Object);
            onComplete?.Invoke();
        });
    }

    /// <summary>Shows all that is left to write.</summary>
    public void SkipDisplayAmimation()
    {
        // OPENED, the cursor and the callback don't follow here but with the next OnFrame, which
        // finds both tween and writer finished.
        openTween?.Complete();
        writer.End();
    }

    /// <summary>Ends the line, or the rest, that is under way.</summary>
    public void SkipOneAmimation()
    {
        if (displayMode != DisplayMode.FADE_LINE || openTween is not { Alive: true } lines)
            return;
        // Line ends rise, so the first one later than now belongs to the line under way. With ends
        // at 0.5, 1 and 2, a skip at 0.6 goes to 1. Find gives 0 when none is left, as when only
        // readings still fade.
        var end = lineEnds.Find(time => time > lines.Elapsed);
        if (end > 0)
            lines.Seek(end);
    }

    /// <summary>
    /// Completing the tween destroys the balloon and runs the onComplete of CloseMessage.
    /// </summary>
    public void SkipCloseAnimation()
    {
        if (Proccess == BalloonProccess.CLOSING)
            openTween?.Complete();
    }

    protected override void OnFrame()
    {
        if (Proccess != BalloonProccess.OPENNING)
            return;
        writer.Write(Clock.Delta);
        MessageText.LengthOfView = writer.IsEnded ? -1 : writer.Length;
        // Waits for the slower of the two: a text already written may still be fading in, and one
        // that has popped up may still be written.
        if (!writer.IsEnded || openTween is { Alive: true })
            return;
        Proccess = BalloonProccess.OPENED;
        typingSound.Stop();
        NextImage.Object.Active = !isNotNext;
        onDisplayed?.Invoke();
    }

    /// <summary>The balloon takes the size of its text only with the first picture.</summary>
    protected override void OnLateFrame() =>
        EdgeTransform.PointAt(BgTransform, (edge - 0.5f) * BgTransform.Rect.Width, isBeyondScreen: edge is < 0 or > 1);

    /// <summary>
    /// Covers a balloon that is destroyed without CloseMessage.
    /// </summary>
    protected override void OnDestroyed()
    {
        typingSound.Stop();
        base.OnDestroyed();
    }

    /// <summary>
    /// Returning to OPENNING makes OnFrame write again, so each text passes through here, the first
    /// one as well as later ones.
    /// </summary>
    void SetText(string text)
    {
        Proccess = BalloonProccess.OPENNING;
        NextImage.Object.Active = false;
        MessageText.Text = text;
        MessageText.LengthOfView = 0;
        writer.Start(MessageText.GetNonTagLength());
    }

    void Dress(CustomBalloonData data)
    {
        if (data.font != null)
            MessageText.Font = data.font;
        (MessageText.FontSize, MessageText.Color, MessageText.TextAnchor) = (data.textSize, data.textColor, data.textAnchor);
        (MessageText.OutlineSize, MessageText.OutlineColor, MessageText.Kerning) = (data.outlineSize.X, data.outlineColor, data.kerning);
        if (data.lineSpacing != 0)
            MessageText.LineSpacing = data.lineSpacing;
    }

    void ShowPaper(CustomBalloonData data)
    {
        // Only the picture is switched off. The transform stays in use, because OnLateFrame places
        // the tail by its width.
        BgTransform.Get<Image>()!.Enabled = data.isDisplayBalloon;
        EdgeTransform.Object.Active = data.isDisplayEdge;
        edge = data.edge01Position.X;
        // This tween isn't kept: OPENED doesn't wait for it, and skipping or closing doesn't reach
        // it.
        if (data.isDisplayBalloon)
            BgTransform.ScaleTo(Axis.Y, 1, PaperTime).From(0).Ease(Ease.OutBack);
    }

    /// <summary>
    /// Used in both directions with the same duration. It sets the starting colour at once, so
    /// nothing flashes up before the tween's first step.
    /// </summary>
    Tween Fade(Color from, Color to)
    {
        MessageText.Color = from;
        return Tween.To(MessageText, static text => text.Color, static (text, colour) => text.Color = colour, to, fadeDuration);
    }

    /// <summary>Each line waits for the one before. Readings fade in beside it and keep nobody waiting.</summary>
    TweenSequence WriteLines(float secondsEach)
    {
        // The text has only just been set, and the loop below needs its lines already laid out.
        MessageText.RefreshLayout();
        typingSound.Setup(1, true);
        var lines = new TweenSequence();
        var end = 0.0;
        lineEnds.Clear();
        foreach (var line in MessageText.Lines)
        {
            // Both are new in each pass, so the callbacks below keep the values of their own line,
            // while end moves on. At 0.05 seconds a letter, lines of 10, 0 and 20 letters end at
            // 0.5, 1 and 2.
            var (begin, length) = (end, line.NonTagText.Length);
            end += length == 0 ? WaitTimePerLine : secondsEach * length;
            lineEnds.Add(end);
            // An empty line silences the typing for its rest.
            lines.Insert(begin, () => typingSound.SetWriting(length > 0));
            if (length == 0)
                continue;
            var shown = line.MaxVisibleCharacters!;
            // Set now rather than at the line's turn, or later lines would be seen before it
            // comes.
            shown.Max = 0;
            // Rounding up shows a letter as soon as its share of time begins: 10 letters in 0.5
            // seconds give 2.4 after 0.12, so 3 are seen.
            lines.Insert(
                begin, Tween.To(() => (float)shown.Max, value => shown.Max = (int)MathF.Ceiling(value), length, end - begin).Ease(Ease.Linear));
            foreach (var ruby in line.RubyTexts)
                lines.Insert(begin, ruby.FadeTo(1, RubyTime).From(0));
        }

        // The empty callback stretches the sequence to the last end. Without it the rest of a
        // closing empty line would be lost, as nothing else lasts that long.
        return lines.Insert(end, static () => { });
    }
}

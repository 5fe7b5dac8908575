using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A text that a story puts at a fixed place of the screen, with or without a balloon around it.</summary>
public sealed class EventMessageCustomBalloon : PanelBase
{
    [Stored] public RectTransform BgTransform;
    [Stored] public RectTransform EdgeTransform;
    [Stored] public YarvText MessageText;
    [Stored] public Image NextImage;

    TextWriter writer = new(0);
    Action? onDisplayed;
    Tween? openTween;
    float fadeDuration;
    bool isNotNext;

    public enum DisplayMode
    {
        FADE_ALL = 0,
        POP_SEQUENCE = 1,
        FADE_SEQUENCE = 2,
        NOMAL_SEQUENCE = 3,
        FADE_LINE = 4,
    }

    public enum BalloonProccess
    {
        OPENNING = 0,
        OPENED = 1,
        CLOSING = 2,
    }

    public BalloonProccess Proccess { get; private set; }

    /// <summary>The key is for the talk.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="onDisplayedCallback">Runs when the whole text can be read.</param>
    public void SetupNoClose(string text, CustomBalloonData data, Action? onDisplayedCallback)
    {
        (onDisplayed, isNotNext, fadeDuration) = (onDisplayedCallback, data.isNotNextCursor, data.fadeDuration);
        BgTransform.Get<Image>()!.Enabled = data.isDisplayBalloon;
        PlaceTail(data);
        Transform.LocalPosition = new Vector3(data.position, 0);
        Dress(data);
        writer = new TextWriter(data.displayMode == DisplayMode.FADE_ALL ? 0 : data.sendCharSpeed);
        SetText(text);
        if (data.displayMode == DisplayMode.POP_SEQUENCE)
            openTween = Transform.ScaleTo(1, 0.5).From(Vector3.UnitZ).Ease(Ease.OutBack);
        else if (data.displayMode != DisplayMode.NOMAL_SEQUENCE)
            openTween = MyCanvasGroup.FadeTo(1, fadeDuration).From(0);
    }

    public void UpdateMessage(string text, bool argIsNotNext)
    {
        isNotNext = argIsNotNext;
        SetText(text);
    }

    /// <summary>It goes for good.</summary>
    public void CloseMessage(Action? onComplete = null)
    {
        if (Proccess == BalloonProccess.CLOSING)
            return;
        Proccess = BalloonProccess.CLOSING;
        openTween?.Kill();
        openTween = MyCanvasGroup.FadeTo(0, fadeDuration).OnComplete(() =>
        {
            Destroy(Object);
            onComplete?.Invoke();
        });
    }

    /// <summary>Shows all that is left to write.</summary>
    public void SkipDisplayAmimation()
    {
        openTween?.Complete();
        writer.End();
    }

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
        MessageText.LengthOfView = writer.Length;
        if (!writer.IsEnded || openTween is { Playing: true })
            return;
        Proccess = BalloonProccess.OPENED;
        NextImage.Object.Active = !isNotNext;
        onDisplayed?.Invoke();
    }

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

    void PlaceTail(CustomBalloonData data)
    {
        EdgeTransform.Object.Active = data.isDisplayEdge;
        var x = (System.Math.Clamp(data.edge01Position.X, 0, 1) - 0.5f) * BgTransform.Rect.Width;
        EdgeTransform.LocalPosition = EdgeTransform.LocalPosition with { X = x };
    }
}

using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// What somebody says in a story or talk, written letter by letter. It keeps to the speaker and to the screen, and rises above all that it would
/// hide.
/// </summary>
public sealed class EventMessageBalloon : FollowPanel, IClick, IFieldButton
{
    /// <summary>In which a letter is written.</summary>
    public const float SecondsEach = 0.05f;

    const float Margin = 10;

    const double PopTime = 0.2;
    [Stored] public RectTransform BgTransform;

    /// <summary>The tail, which points at the speaker.</summary>
    [Stored] public RectTransform EdgeTransform;

    [Stored] public YarvText MessageText;

    /// <summary>Tells that a tap leads on.</summary>
    [Stored] public Image NextImage;

    readonly TalkTypingSound typingSound = new();
    readonly TextWriter writer = new(SecondsEach);
    Tween? mySequence;
    bool isNotNext;
    int gender;

    /// <summary>How far it stands above its place over the speaker.</summary>
    public float OffsetHeight { get; internal set; }

    /// <summary>Where <see cref="OffsetHeight"/> moves to; 0 leaves it.</summary>
    public float UpdateOffsetHeightValue { get; set; }

    public bool IsClosedAnimation { get; internal set; }

    public bool IsEndDisplayTextAnimation => writer.IsEnded;

    /// <summary>Hears once that another text takes the place of its own.</summary>
    public Action? OnUpdateMessage { get; set; }

    /// <summary>Gets taps on the paper until it closes. Without it they reach what lies behind.</summary>
    public Action? OnTap
    {
        get;
        set => BgTransform.Get<Image>()!.HitTest = (field = value) is not null;
    }

    /// <param name="speakerGender">Chooses the sound of writing.</param>
    /// <param name="argIsNotNext">Nothing tells that a tap leads on.</param>
    public void SetupNoClose(BaseObject target, int speakerGender, string text, bool argIsNotNext, bool isPlayTypingSound)
    {
        Owner = target;
        IsClosedAnimation = false;
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Line);
        gender = speakerGender;
        typingSound.Setup(gender, isPlayTypingSound);
        SetText(text, argIsNotNext);
        Transform.LocalScale = new Vector3(1, 0, 1);
        mySequence?.Kill();
        mySequence = Transform.ScaleTo(Axis.Y, 1, PopTime).Ease(Ease.OutBack);
    }

    public void UpdateMessage(string text, bool argIsNotNext, bool isPlayTypingSound, Action? onComplete = null)
    {
        var told = OnUpdateMessage;
        OnUpdateMessage = null;
        told?.Invoke();
        UIManager.I.UpdateActiveEventMessageBalloonList(this);
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Line);
        typingSound.Setup(gender, isPlayTypingSound);
        mySequence?.Kill();
        mySequence = new TweenSequence()
            .Append(Transform.ScaleTo(Axis.Y, 0, 0.05).Ease(Ease.Linear))
            .Callback(() => SetText(text, argIsNotNext))
            .Append(Transform.ScaleTo(Axis.Y, 1, 0.05))
            .On(this)
            .OnComplete(onComplete);
    }

    public void CloseMessage(Action? onComplete = null)
    {
        if (!Initialized || IsClosedAnimation)
        {
            onComplete?.Invoke();
            return;
        }

        (IsClosedAnimation, OnTap) = (true, null);
        typingSound.Stop();
        mySequence?.Kill();
        mySequence = Transform.ScaleTo(Axis.Y, 0, PopTime).Ease(Ease.InBack).OnComplete(() =>
        {
            Cache();
            onComplete?.Invoke();
        });
    }

    /// <summary>Shows all that is left to write.</summary>
    public void EndDisplayTextAnimation()
    {
        writer.End();
        MessageText.LengthOfView = writer.Length;
        typingSound.Stop();
    }

    /// <summary>Tells that a tap leads on. Whoever has hurried the text doesn't see it by itself.</summary>
    public void ShowNext() => NextImage.Object.Active = !isNotNext;

    public void OnPointerClick(PointerEvent e)
    {
        if (!e.HasMoved)
            OnTap?.Invoke();
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        UIManager.I.AddActiveEventMessageBalloonList(this);
    }

    public override void FinalForCache()
    {
        mySequence?.Kill();
        typingSound.Stop();
        UIManager.I.RemoveActiveEventMessageBalloonList(this);
        (Owner, OnUpdateMessage, OnTap, OffsetHeight, IsClosedAnimation) = (null, null, null, 0, false);
        base.FinalForCache();
    }

    protected override void OnFrame()
    {
        if (writer.IsEnded)
            return;
        writer.Write(Clock.Delta);
        MessageText.LengthOfView = writer.Length;
        typingSound.SetWriting(!writer.IsEnded);
        if (writer.IsEnded)
            ShowNext();
    }

    protected override void OnLateFrame()
    {
        if (Owner == null)
            return;
        base.OnLateFrame();
        FitScreen(BgTransform, Margin);
        if (UpdateOffsetHeightValue != 0)
            OffsetHeight = Towards(OffsetHeight, UpdateOffsetHeightValue, UpdateOffsetHeightValue / 10);
        UpdateOffsetHeightValue = 0;
        Transform.LocalPosition += new Vector3(0, OffsetHeight, 0);
        PointAt(Owner.BalloonPositionUI);
    }

    static float Towards(float value, float end, float step) =>
        value < end ? MathF.Min(value + step, end) : MathF.Max(value - step, end);

    void SetText(string text, bool argIsNotNext)
    {
        isNotNext = argIsNotNext;
        MessageText.Text = text;
        MessageText.LengthOfView = 0;
        writer.Start(MessageText.GetNonTagLength());
        NextImage.Object.Active = false;
    }

    void PointAt(Vector3 speaker)
    {
        var screen = UIManager.I.MainCanvasTransform;
        var isBeyondScreen = MathF.Abs(screen.InversePoint(speaker).X) > screen.Rect.Width / 2;
        EdgeTransform.PointAt(BgTransform, Transform.InversePoint(speaker).X, isBeyondScreen);
    }
}

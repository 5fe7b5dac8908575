using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What a player chats, a stamp, or a short notice over somebody.</summary>
public sealed class MessageBalloon : FollowPanel
{
    const double PopTime = 0.5;

    /// <summary>Seconds for which a short text or a stamp can be seen, unless somebody else closes it.</summary>
    const double ReadTime = 1;

    /// <summary>A longer text stays so many seconds more for each letter beyond these.</summary>
    const double ReadTimeEach = 0.08;

    const int ShortText = 12;

    const double BounceTime = 0.05;

    /// <summary>From the screen's edges.</summary>
    const float Margin = 10;

    /// <summary>Longer texts are broken.</summary>
    const float WidestText = 400;

    /// <summary>What can be seen, the oldest first. Balloons of a world that is gone may be among them.</summary>
    static readonly List<MessageBalloon> Shown = new(8);

    /// <summary>What has to be seen whole.</summary>
    [Stored] public RectTransform Paper;

    [Stored] public RectTransform Tail;
    [Stored] public Label MessageText;
    [Stored] public LayoutElement TextRoom;
    [Stored] public Image MessageStamp;

    /// <summary>Runs once, when the balloon goes back to its pool.</summary>
    public Action? OnCachedOnce;

    Tween? mySequence;

    /// <summary>Where it has stepped aside to: -1 for left, 1 for right, 0 for nowhere yet.</summary>
    int side;

    /// <summary>How far it has risen over what the neighbours say. It never sinks, or it would jump when they have done.</summary>
    float lift;

    /// <summary>What the paper covers of the layer.</summary>
    Rect Covered
    {
        get
        {
            var (place, paper) = (MyRectTransform.LocalPosition, Cover(Paper, Vector3.One));
            return paper with { X = paper.X + place.X, Y = paper.Y + place.Y };
        }
    }

    /// <summary>Shows a text until it can have been read.</summary>
    public void Setup(BaseObject target, string text, bool isRichText)
    {
        SetText(target, text, isRichText);
        PopUpAndAway(ReadTime + System.Math.Max(text.Length - ShortText, 0) * ReadTimeEach);
    }

    /// <summary>Shows a stamp for two seconds, or until something else is said.</summary>
    public void Setup(BaseObject target, Sprite stamp, Action? onComplete)
    {
        Attach(target, isStamp: true);
        MessageStamp.Sprite = stamp;
        OnCachedOnce = onComplete;
        PopUpAndAway(ReadTime);
    }

    /// <summary>Shows a text until <see cref="CloseMessage"/>.</summary>
    public void SetupNoClose(BaseObject target, string text, bool isRichText)
    {
        SetText(target, text, isRichText);
        mySequence = PopUp();
    }

    public void UpdateMessage(string text)
    {
        var isLonger = MessageText.Text.Length < text.Length;
        mySequence?.Kill();
        mySequence = Transform.ScaleTo(isLonger ? 0.8f : 1.2f, BounceTime).Ease(isLonger ? Ease.OutBack : Ease.InBack).OnComplete(() =>
        {
            Write(text);
            mySequence = Transform.ScaleTo(1, BounceTime);
        });
    }

    /// <summary>Does nothing once the balloon is gone.</summary>
    public void CloseMessage()
    {
        if (!Initialized)
            return;
        mySequence?.Kill();
        mySequence = Transform.ScaleTo(0, PopTime).Ease(Ease.InBack).OnComplete(Cache);
    }

    protected override void OnLateFrame()
    {
        if (Owner.Alive() is not { Object.ActiveInTree: true })
        {
            Cache();        // whoever has left takes his words along
            return;
        }

        base.OnLateFrame();
        var speaker = MyRectTransform.LocalPosition.X;
        FitScreen(Paper, Margin);
        var button = LightingPlacementObjectBase.LitButton;
        if (button != null)
            StepAside(button, speaker);
        RiseOverOlder();
        Tail.PointAt(Paper, speaker - MyRectTransform.LocalPosition.X, isBeyondScreen: false);
    }

    public override void FinalForCache()
    {
        Shown.Remove(this);
        mySequence?.Kill();
        mySequence = null;
        MessageStamp.Sprite = null;
        if (Owner != null && ReferenceEquals(Owner.MessageBalloon, this))
            Owner.MessageBalloon = null;
        Owner = null;
        var told = OnCachedOnce;
        OnCachedOnce = null;
        told?.Invoke();
        MessageText.Markup = true;
        base.FinalForCache();
    }

    void SetText(BaseObject target, string text, bool isRichText)
    {
        Attach(target, isStamp: false);
        MessageText.Markup = isRichText;
        Write(text);
    }

    void Write(string text)
    {
        MessageText.Text = text;
        MessageText.Wraps = MessageText.PreferredWidth > WidestText;
        TextRoom.PreferredWidth = MessageText.Wraps ? WidestText : -1;
    }

    /// <summary>What was said before gives way.</summary>
    void Attach(BaseObject target, bool isStamp)
    {
        if (target.MessageBalloon != null && !ReferenceEquals(target.MessageBalloon, this))
            target.MessageBalloon.Cache();
        MessageStamp.Object.Active = isStamp;
        MessageText.Object.Active = !isStamp;
        Owner = target;
        (side, lift) = (0, 0);
        Shown.RemoveAll(one => one == null || ReferenceEquals(one, this));
        Shown.Add(this);
        target.MessageBalloon = this;
    }

    /// <summary>Leaves a sign's button free: beside it if there is room over the speaker, else below it.</summary>
    void StepAside(RectTransform button, float speaker)
    {
        var (place, paper, taken) = (MyRectTransform.LocalPosition, Covered, Cover(button, button.LocalScale));
        if (!paper.Overlaps(taken))
            return;
        var screen = UIManager.I.MainCanvasTransform.Rect;
        var (left, right) = (taken.X - Margin - paper.Right, taken.Right + Margin - paper.X);
        var fitsLeft = paper.X + left >= screen.X && paper.Right + left >= speaker;
        var fitsRight = paper.Right + right <= screen.Right && paper.X + right <= speaker;
        if (side == 0)
            side = fitsLeft && (!fitsRight || -left <= right) ? -1 : 1;     // it stays there, or it would tremble right below the button
        if (side < 0 ? fitsLeft : fitsRight)
            place.X += side < 0 ? left : right;
        else
            place.Y += taken.Y - Margin - paper.Top;
        MyRectTransform.LocalPosition = place;
    }

    /// <summary>Who stands close together can be read, too. In a crowd the last ones overlap at the screen's edge.</summary>
    void RiseOverOlder()
    {
        var paper = Covered;
        foreach (var older in Shown)
        {
            if (ReferenceEquals(older, this))
                break;
            if (older != null && (paper with { Y = paper.Y + lift }).Overlaps(older.Covered))
                lift = older.Covered.Top + Margin - paper.Y;
        }

        var room = MathF.Max(UIManager.I.MainCanvasTransform.Rect.Top - Margin - paper.Top, 0);
        MyRectTransform.LocalPosition += new Vector3(0, MathF.Min(lift, room), 0);
    }

    /// <summary>What a part covers of its parent.</summary>
    static Rect Cover(RectTransform part, Vector3 scale)
    {
        var (place, room) = (part.LocalPosition, part.Rect);
        return new Rect(place.X + room.X * scale.X, place.Y + room.Y * scale.Y, room.Width * scale.X, room.Height * scale.Y);
    }

    Tween<Vector3> PopUp()
    {
        Transform.LocalScale = Vector3.UnitZ;
        return Transform.ScaleTo(1, PopTime).Ease(Ease.OutBack);
    }

    void PopUpAndAway(double readTime) => mySequence = new TweenSequence()
        .Append(PopUp())
        .Interval(readTime)
        .Append(Transform.ScaleTo(0, PopTime).Ease(Ease.InBack))
        .On(this)
        .OnComplete(Cache);
}

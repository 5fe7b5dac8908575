/*
 * Plays one message with an icon as a chain of tweens: the panel unfolds, icon and text slide in,
 * the text pulses, rests and leaves, and the panel folds. Play replaces a chain still running, and
 * Stop cuts it short with a quick fold. Both keep their tween in one field and kill the old one
 * first, so two never pull at the panel together.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>One line with a sign: it opens, can be read, and goes. See <see cref="InformationManager"/>.</summary>
public sealed class PanelBattleInformationWindow : BehaviourBase
{
    const double StepTime = 0.25;

    /// <summary>Of the text, from the left.</summary>
    const float MessageX = 35;

    /// <summary>How far the sign flies in.</summary>
    const float IconWay = 200;

    [Stored] public Image Icon;
    [Stored] public Label Message;

    /// <summary>By <see cref="InformationType"/>.</summary>
    [Stored] public Sprite[] Icons = [];

    Tween? sequence;
    float iconX;

    /// <summary>Runs when a line has gone by itself.</summary>
    public Action? OnEnded { get; set; }

    public bool IsPlaying { get; private set; }

    public bool IsSameMessage(string checkMessage) => Message.Text == checkMessage;

    public void Play(string msg, InformationType infoType, float sec)
    {
        sequence?.Kill();
        IsPlaying = true;
        Message.Text = msg;
        // Indexed by the enum's number, so the array's order must match: Enemy takes Icons[4].
        Icon.Sprite = Icons[(int)infoType];
        Transform.LocalScale = new Vector3(1, 0, 1);
        var (text, icon) = (Message.RectTransform, Icon.RectTransform);
        // Half of both widths: a parent of 600 and a text of 200 give 400, so the text enters from
        // -400 and leaves to 400. Message.Text must be set before, as its width counts.
        var outside = (((RectTransform)Transform.Parent!).Size.X + Message.PreferredWidth) / 2;
        (text.AnchoredPosition, text.LocalScale) = (text.AnchoredPosition with { X = -outside }, Vector3.One);
        icon.AnchoredPosition = icon.AnchoredPosition with { X = iconX - IconWay };
        // The six pulses count towards sec: 3 seconds leave a pause of 1.5, while 1 second leaves
        // none.
        sequence = new TweenSequence()
            .Append(Transform.ScaleTo(Axis.Y, 1, StepTime).Ease(Ease.OutBack))
            .Append(icon.AnchorTo(Axis.X, iconX, StepTime).Ease(Ease.OutQuad))
            .Append(text.AnchorTo(Axis.X, MessageX, StepTime).Ease(Ease.OutQuad))
            .Append(text.ScaleTo(1.1f, StepTime).Ease(Ease.OutQuad).Loops(6, Loop.BackAndForth))
            .Interval(MathF.Max(sec - 6 * (float)StepTime, 0))
            .Append(text.AnchorTo(Axis.X, outside, StepTime).Ease(Ease.InQuad))
            .Append(Transform.ScaleTo(Axis.Y, 0, StepTime).Ease(Ease.InBack))
            .On(this)
            .OnComplete(() =>
            {
                IsPlaying = false;
                OnEnded?.Invoke();
            });
    }

    /// <summary>Gives way to something else.</summary>
    public void Stop()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        sequence?.Kill();
        // Ends with the object inactive and without OnEnded, unlike the full chain.
        sequence = Transform.ScaleTo(Axis.Y, 0, StepTime).Ease(Ease.InBack).OnComplete(() => Object.Active = false);
    }

    /// <summary>
    /// Read before Play first shifts the icon, which would spoil the resting place.
    /// </summary>
    protected override void OnCreated() => iconX = Icon.RectTransform.AnchoredPosition.X;
}

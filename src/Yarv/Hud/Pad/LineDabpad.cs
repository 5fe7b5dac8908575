using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The clear strip from the pad's disc to the finger. It lies along x; its parent is turned to the finger.</summary>
[Needs(typeof(RectTransform))]
public sealed class LineDabpad : BehaviourBase
{
    const float BaseAlpha = 0.6f;
    const float FlashAlpha = 1;

    /// <summary>Share of the way to the finger that a frame makes up.</summary>
    const float Approach = 0.8f;

    /// <summary>Half the strip's thickness.</summary>
    [Stored] public float Radius = 40;

    [Stored] public Image Strip;

    /// <summary>What is on the strip; it is solid while the strip is clear.</summary>
    [Stored] public AlphaGroup Marks;

    float length;
    bool visible;
    Tween? fade;
    Tween? flash;
    Tween? beat;
    bool isEnableBeat;

    /// <summary>In canvas units.</summary>
    public float TargetLength { get; set; }

    public float Alpha
    {
        get;
        private set
        {
            field = value;
            Strip.Colour = Strip.Colour.Faded(value);
            Marks.Alpha = Solidity;
        }
    }

    /// <summary>The same for what isn't clear itself: 1 while the strip is fully shown.</summary>
    public float Solidity => MathF.Min(Alpha / BaseAlpha, 1);

    RectTransform Rect => (RectTransform)Transform;

    bool IsValidBeat => isEnableBeat && fade is not { Playing: true };

    /// <summary>Hides it at once.</summary>
    public void Collapse()
    {
        Complete();
        Transform.LocalScale = Vector3.UnitZ;
        Alpha = 0;
    }

    public void OnUpdate()
    {
        if (!visible)
            return;
        length = float.Lerp(length, TargetLength, Approach);
        Rect.AnchoredPosition = new Vector2(length / 2, 0);
        Rect.SizeDelta = new Vector2(MathF.Abs(length) + 2 * Radius, 2 * Radius);
        UpdateBeat();
    }

    /// <summary>Lets the strip pulse while it is shown.</summary>
    public void SetupBeat(bool isEnable) => isEnableBeat = isEnable;

    public void FadeInAnim()
    {
        Complete();
        visible = true;
        length = TargetLength = 0;
        fade = new TweenSequence()
            .Append(Tween.To(this, static l => l.Alpha, static (l, v) => l.Alpha = v, BaseAlpha, 0.25).From(0))
            .Join(Transform.ScaleTo(1, 0.25).From(Vector3.UnitZ).Ease(Ease.OutBack))
            .On(this);
    }

    /// <summary>It shrinks back to the disc, bounces and is gone.</summary>
    public void FadeOutAnim(Action onComplete)
    {
        Complete();
        Transform.LocalScale = Vector3.One;
        var dip = -0.05f * TargetLength;
        fade = new TweenSequence()
            .Insert(0, Tween.To(this, static l => l.TargetLength, static (l, v) => l.TargetLength = v, 0, 0.25).Ease(Ease.OutBack))
            .Insert(0, Transform.ScaleTo(Axis.X, 0.8f, 0.1).Ease(Ease.InBack))
            .Insert(0.1, Transform.LocalMoveTo(Axis.Y, dip, 0.0725).Ease(Ease.OutQuad).Loops(2, Loop.BackAndForth))
            .Insert(0.1125, Transform.ScaleTo(new Vector3(1.5f, 0.8f, 1), 0.0725).Ease(Ease.InQuad))
            .Insert(0.1875, Transform.ScaleTo(1, 0.0625).Ease(Ease.OutQuad))
            .Insert(0.25, Transform.ScaleTo(Vector3.UnitZ, 0.125))
            .Insert(0.25, Tween.To(this, static l => l.Alpha, static (l, v) => l.Alpha = v, 0, 0.125))
            .On(this)
            .OnComplete(() =>
            {
                visible = false;
                onComplete();
            });
    }

    /// <summary>Brings fading in or out to its end.</summary>
    public void Complete()
    {
        flash?.Kill();
        beat?.Kill();
        fade?.Complete();
    }

    /// <summary>Marks that the character does something new.</summary>
    public void Flash()
    {
        if (flash is { Playing: true })
            return;
        flash = new TweenSequence()
            .Append(Transform.ScaleTo(1, 0.25).From(new Vector3(1.2f, 1.2f, 1)).Ease(Ease.OutQuad))
            .Join(Tween.To(this, static l => l.Alpha, static (l, v) => l.Alpha = v, BaseAlpha, 0.25).From(FlashAlpha).Ease(Ease.OutQuad))
            .On(this);
    }

    void UpdateBeat()
    {
        if (!IsValidBeat)
            beat?.Kill();
        else if (beat is not { Playing: true })
            beat = new TweenSequence()
                .Append(Transform.ScaleTo(1, 0.225).From(new Vector3(1.1f, 1.1f, 1)).Ease(Ease.OutQuad))
                .Interval(0.25)
                .Loops(-1)
                .On(this);
    }
}

using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A window that grows while what lies behind it darkens.</summary>
public abstract class MaskedWindow : PanelBase
{
    const double MoveTime = 0.3;
    const float MaskAlpha = 0.65f;

    /// <summary>Covers what lies behind.</summary>
    [Stored] public Image MaskImage;

    [Stored] public RectTransform DialogRoot;

    /// <summary>How the window shrinks in the end.</summary>
    protected virtual Ease CloseEase => Ease.Default;

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MaskImage.Colour = MaskImage.Colour.Faded(0);
        DialogRoot.LocalScale = Vector3.Zero;
    }

    protected override Tween CreateOpenTween() => Move(1, MaskAlpha, Ease.Default);

    protected override Tween CreateCloseTween() => Move(0, 0, CloseEase);

    Tween Move(float size, float maskAlpha, Ease ease) =>
        new TweenSequence().Append(DialogRoot.ScaleTo(size, MoveTime).Ease(ease)).Join(MaskImage.FadeTo(maskAlpha, MoveTime));
}

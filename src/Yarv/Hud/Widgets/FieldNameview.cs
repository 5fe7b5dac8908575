/*
 * Slides a field's name in, unfolds its texts, fades and then destroys itself, all driven by the
 * opening tween.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Tells the name of a field when the player enters it, and goes.</summary>
public sealed class FieldNameview : PanelBase
{
    [Stored] public Image Bg;
    [Stored] public Label FieldNameText;
    [Stored] public Label FieldNameUnderText;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyRectTransform.AnchoredPosition = new Vector2(303, -360);
        // Flattened to no height, so the texts stay unseen until the tween unfolds them.
        FieldNameText.Transform.LocalScale = FieldNameUnderText.Transform.LocalScale = new Vector3(1, 0, 1);
    }

    /// <summary>
    /// The slide takes 2 seconds, the texts unfold from second 1 to 1.5, and the fade runs from 3
    /// to 4, after which the panel is destroyed.
    /// </summary>
    protected override Tween CreateOpenTween() => new TweenSequence()
        .Insert(0, MyRectTransform.AnchorTo(Axis.X, 0, 2).Ease(Ease.OutQuint))
        .Insert(1, FieldNameText.Transform.ScaleTo(Axis.Y, 1, 0.5))
        .Insert(1, FieldNameUnderText.Transform.ScaleTo(Axis.Y, 1, 0.5))
        .Insert(3, MyCanvasGroup.FadeTo(0, 1))
        .On(this);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        DestroyPanel();
    }
}

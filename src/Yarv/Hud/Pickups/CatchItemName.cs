using Dravik;
using Engine;

namespace Yarv;

/// <summary>A name that slides in from the left edge, stays for a moment and leaves again.</summary>
public sealed class CatchItemName : BehaviourBase
{
    const double SlideTime = 0.25;
    const double HoldTime = 1;

    /// <summary>Beside the name, both sides together.</summary>
    const float Margin = 32;

    [Stored] public Label NameText;

    Tween? sequence;

    public void Setup(string name)
    {
        var rect = (RectTransform)Transform;
        NameText.Text = name;
        var width = NameText.PreferredWidth + Margin;
        rect.SizeDelta = rect.SizeDelta with { X = width };
        Object.Active = true;
        sequence?.Kill();
        sequence = new TweenSequence()
            .Append(rect.AnchorTo(Axis.X, 0, SlideTime).From(-width).Ease(Ease.OutQuad))
            .Interval(HoldTime)
            .Append(rect.AnchorTo(Axis.X, -width, SlideTime).Ease(Ease.InQuad))
            .On(this)
            .OnComplete(() => Object.Active = false);
    }
}

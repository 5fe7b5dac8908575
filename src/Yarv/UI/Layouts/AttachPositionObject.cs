using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps another rectangle beside its own: it moves along to the left and right.</summary>
[Needs(typeof(RectTransform))]
public sealed class AttachPositionObject : BehaviourBase
{
    [Stored] public RectTransform TargetRectTransform;

    /// <summary>How far to the right, told by where this one stands.</summary>
    [Stored] public RectTransform? OffsetRectTransform;

    protected override void OnLateFrame()
    {
        var offset = OffsetRectTransform == null ? 0 : OffsetRectTransform.LocalPosition.X;
        var x = ((RectTransform)Transform).AnchoredPosition.X + offset;
        TargetRectTransform.AnchoredPosition = TargetRectTransform.AnchoredPosition with { X = x };
    }
}

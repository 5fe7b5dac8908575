using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps another rectangle above or below its own.</summary>
[Needs(typeof(RectTransform))]
public sealed class AttachPositionObject : BehaviourBase
{
    [Stored] public RectTransform TargetRectTransform;

    /// <summary>Its way to the side is added.</summary>
    [Stored] public RectTransform? OffsetRectTransform;

    protected override void OnLateFrame()
    {
        var offset = OffsetRectTransform == null ? 0 : OffsetRectTransform.LocalPosition.X;
        TargetRectTransform.AnchoredPosition =
            TargetRectTransform.AnchoredPosition with { X = ((RectTransform)Transform).AnchoredPosition.X + offset };
    }
}

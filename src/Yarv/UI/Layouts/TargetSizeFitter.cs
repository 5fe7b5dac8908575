/*
 * Copies the target's SizeDelta in OnFrame, so its later changes follow without another Setup.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps its rectangle as large as another.</summary>
[Needs(typeof(RectTransform))]
public sealed class TargetSizeFitter : BehaviourBase
{
    [Stored] public RectTransform? TargetTransform;

    public void Setup(RectTransform? target) => TargetTransform = target;

    protected override void OnFrame()
    {
        // Without a target, the last size stays.
        if (TargetTransform != null)
            ((RectTransform)Transform).SizeDelta = TargetTransform.SizeDelta;
    }
}

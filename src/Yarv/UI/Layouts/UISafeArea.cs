using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps its rectangle, which fills the one around it, clear of what covers the screen's edges.</summary>
[Needs(typeof(RectTransform))]
public sealed class UISafeArea : BehaviourBase
{
    [Stored] public bool EnableTop = true;
    [Stored] public bool EnableBottom = true;
    [Stored] public bool EnableLeft = true;
    [Stored] public bool EnableRight = true;

    public void UpdateSafeArea() => Apply(ScreenSafeArea.GetSafeArea());

    internal void Apply(EdgeInsets insets)
    {
        if (insets == EdgeInsets.Zero)
            return;
        var rect = (RectTransform)Transform;
        rect.OffsetMin = new Vector2(EnableLeft ? insets.Left : 0, EnableBottom ? insets.Bottom : 0) / Canvas.StageScale;
        rect.OffsetMax = -new Vector2(EnableRight ? insets.Right : 0, EnableTop ? insets.Top : 0) / Canvas.StageScale;
    }

    protected override void OnEnabled() => UpdateSafeArea();
}

using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps its rectangle off the edges of the screen that something covers.</summary>
[Needs(typeof(RectTransform))]
public sealed class UISafeArea : Component
{
    [Stored] public bool EnableTop = true;
    [Stored] public bool EnableBottom = true;
    [Stored] public bool EnableLeft = true;
    [Stored] public bool EnableRight = true;

    public void UpdateSafeArea() => Apply(ScreenSafeArea.GetSafeArea());

    /// <param name="area">In pixels. A screen that nothing covers leaves the rectangle as it was made.</param>
    internal void Apply(EdgeInsets area)
    {
        if (area == default)
            return;
        var rect = (RectTransform)Transform;
        rect.OffsetMin = new Vector2(EnableLeft ? area.Left : 0, EnableBottom ? area.Bottom : 0) / Canvas.StageScale;
        rect.OffsetMax = -new Vector2(EnableRight ? area.Right : 0, EnableTop ? area.Top : 0) / Canvas.StageScale;
    }

    protected override void OnEnabled() => UpdateSafeArea();
}

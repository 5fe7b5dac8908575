using System.Numerics;

namespace Engine;

/// <summary>Makes its rectangle as large as its layout group or its graphics want it.</summary>
public sealed class SizeFitter : LayoutController
{
    [Stored] public FitKind Width;
    [Stored] public FitKind Height;

    internal override void Apply(int axis, bool force)
    {
        if (Wanted(axis) is not { } wanted)
            return;
        var size = RectTransform.Size;
        RectTransform.Size = axis == 0 ? new Vector2(wanted, size.Y) : new Vector2(size.X, wanted);
    }

    /// <summary>Null where it leaves the size alone.</summary>
    internal float? Wanted(int axis) => (axis == 0 ? Width : Height) switch
    {
        FitKind.Smallest => Layout.Smallest(RectTransform, axis),
        FitKind.Preferred => Layout.Preferred(RectTransform, axis),
        _ => null,
    };
}

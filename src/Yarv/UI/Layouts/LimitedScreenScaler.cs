using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Scales its canvas on very high screens as on less high ones.</summary>
public sealed class LimitedScreenScaler : CanvasScaler
{
    /// <summary>Height to width.</summary>
    const float MaxAspectRatio = 1.859944f;

    protected override float ComputeScale() =>
        ScaleFor(new Vector2(Screen.Width, MathF.Min(Screen.Height, Screen.Width * MaxAspectRatio)));
}

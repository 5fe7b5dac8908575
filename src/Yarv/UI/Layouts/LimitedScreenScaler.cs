using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Scales the canvas as if the screen were never taller than this for its width.</summary>
public sealed class LimitedScreenScaler : CanvasScaler
{
    const float MaxAspectRatio = 1.859944f;

    protected override float ComputeScale() => ScaleFor(Limit(new Vector2(Screen.Width, Screen.Height)));

    internal static Vector2 Limit(Vector2 screen) => screen with { Y = MathF.Min(screen.Y, screen.X * MaxAspectRatio) };
}

using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Lays the last picture, drawn out in one direction, over the new one.</summary>
public sealed class CaptureMotionBlur : CaptureEffectBehaviour
{
    /// <summary>In degrees.</summary>
    [Stored] public float Angle;

    /// <summary>In shares of the picture.</summary>
    [Stored] public float Distance;

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos(Angle * MathF.PI / 180);
        Block.Set(GraphicsManager.I.PropertyID.MainTex_ST, new Vector4(1 - cos * Distance, 1 - sin * Distance, 0, 0));
        Show(CameraManager.I.ScreenCapture, Color.White.Faded(Alpha));
    }
}

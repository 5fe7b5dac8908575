using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The sun's rays, which travel from the right to the left corner of the screen during the day.</summary>
public sealed class Sunlight : EnvironmentScreenEffectBase
{
    /// <summary>Share of the way to its brightness that the light goes in a frame.</summary>
    const float Approach = 0.2f;

    [Stored] public SpriteRenderer MySpriteRenderer;
    [Stored] public SpriteRenderer SubSpriteRenderer;

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (cameraManager.MainCamera == null || MySpriteRenderer.Sprite == null)
            return;
        var camera = cameraManager.MainCamera!.MyCamera;
        var rate = StageManager.I.CalcSunlightRate();
        var topLeft = camera.ViewportToWorld(new Vector3(0, 1, 0));
        var across = camera.ViewportToWorld(new Vector3(1, 1, 0)) - topLeft;
        var half = across.X / 2;

        var (rise, turn) = MathF.SinCos(rate * MathF.PI);
        Transform.Position = topLeft + across / 2 + new Vector3(turn * half, rise * half, 0);
        Transform.LocalRotation = Rotations.FromAngles(new Vector3(0, 0, (rate - 1) * 90));
        Transform.LocalScale = new Vector3(half / MySpriteRenderer.Sprite!.Area.Width + rise);

        var isHidden = StageManager.I.IsShieldingByField(Transform.Position.AsVector2());
        var target = isHidden ? 0 : BaseAlpha * Noise.Perlin(0, (float)Clock.RealTime) * 0.5f;
        var alpha = float.Lerp(MySpriteRenderer.Colour.A, target, Approach);
        MySpriteRenderer.Colour = SubSpriteRenderer.Colour = Color.White.Faded(alpha);
    }
}

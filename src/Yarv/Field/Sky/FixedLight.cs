using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A light at one place of the screen, which flickers.</summary>
public sealed class FixedLight : EnvironmentScreenEffectBase
{
    [Stored] public SpriteRenderer MySpriteRenderer;
    [Stored] public SpriteRenderer SubSpriteRenderer;
    [Stored] public float BaseScale = 1;

    /// <summary>Brightness over one round, from 0 to 1.</summary>
    [Stored] public Curve AlphaCurve = new();

    /// <summary>Seconds of a round.</summary>
    [Stored] public float AlphaCurveDuration = 1;

    /// <summary>Chips don't hide it.</summary>
    [Stored] public bool IgnoreShild;

    /// <summary>Place on the screen, from 0 to 1.</summary>
    [Stored] public Vector2 TargetViewport;

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (cameraManager.MainCamera == null)
            return;
        Transform.Position = cameraManager.MainCamera!.MyCamera.ViewportToWorld(new Vector3(TargetViewport, 0));
        Transform.LocalScale = new Vector3(BaseScale);
        var isVisible = IgnoreShild || !StageManager.I.IsShieldingByField(Transform.Position.AsVector2());
        var alpha = isVisible ? BaseAlpha * AlphaCurve.At((float)(Clock.RealTime % AlphaCurveDuration) / AlphaCurveDuration) : 0;
        MySpriteRenderer.Colour = MySpriteRenderer.Colour.Faded(alpha);
        SubSpriteRenderer.Colour = SubSpriteRenderer.Colour.Faded(alpha);
    }
}

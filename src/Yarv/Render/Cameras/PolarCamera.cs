using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Circles around a point and always looks at it. It moves only when it is told to.</summary>
public sealed class PolarCamera : GameCameraBase
{
    const float MoveShare = 0.9f;
    const float TurnShare = 0.8f;

    Vector3 shakeVelocity = Vector3.UnitX;
    float shakeTimer;
    float shakeTime;
    float shakeSign = 1;
    bool isShakeAttenuation;

    /// <summary>Where it stands, seen from the centre.</summary>
    public Polar Polar { get; set; } = new(13, 48, -90);

    public Vector3 CenterPosition { get; set; }

    public Vector3 CenterOffset { get; set; }

    public bool IsShake => shakeTimer > 0;

    /// <param name="isAttenuation">The shaking fades.</param>
    public void Shake(Vector3 velocity, float time, bool isAttenuation) =>
        (shakeVelocity, shakeTime, shakeTimer, isShakeAttenuation) = (velocity, time, time, isAttenuation);

    /// <summary>Goes most of the way to its place.</summary>
    public void UpdatePosition()
    {
        var center = CenterPosition + CenterOffset;
        if (IsShake)
        {
            shakeSign = -shakeSign;
            center += shakeVelocity * (isShakeAttenuation ? shakeTimer / shakeTime : 1) * shakeSign;
        }

        Transform.Position = Vector3.Lerp(Transform.Position, center + Polar.Position, MoveShare);
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Rotations.Look(center - Transform.Position, Vector3.UnitY), TurnShare);
        BasePosition = Transform.Position;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (FollowX, FollowY, TargetZoomMode) = (false, false, true);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        shakeTimer = System.MathF.Max(shakeTimer - (float)Clock.Delta, 0);
    }
}

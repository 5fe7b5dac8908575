using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A window of its own for an owner that has stayed at one height for a while.</summary>
public sealed class CameraWindowSpringFunction : CameraWindowFunctionBase
{
    /// <summary>Units per second up or down that still count as staying.</summary>
    [Stored] public float StayThresholdY = 10;

    /// <summary>In seconds.</summary>
    [Stored] public float StartMoveTime = 1;

    float? prevOwnerY;
    double startStayTime;

    public bool IsMoving => Enabled && Clock.Time - startStayTime >= StartMoveTime;

    public void UpdateTimer(GameCameraBase camera, float deltaTime)
    {
        if (camera.OwnerTransform == null)
            return;
        var y = camera.OwnerTransform!.Position.Y;
        if (prevOwnerY is not { } before || MathF.Abs(y - before) > StayThresholdY * deltaTime)
            startStayTime = Clock.Time;
        prevOwnerY = y;
    }

    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime) =>
        IsMoving ? ClampPosition(camera, cameraPos) : new Vector2(cameraPos.X, cameraPos.Y);
}

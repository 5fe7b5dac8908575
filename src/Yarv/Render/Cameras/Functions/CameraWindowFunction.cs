using System.Numerics;

namespace Yarv;

/// <summary>The window in which the player's character moves without the camera.</summary>
public sealed class CameraWindowFunction : CameraWindowFunctionBase
{
    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime) =>
        ClampPosition(camera, cameraPos);
}

using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One step on the way from what a camera follows to where it stands.</summary>
public abstract class CameraFunctionBase
{
    /// <summary>Switched off, it changes nothing.</summary>
    [Stored] public bool Enabled = true;

    public Vector2 CalcPosition(GameCameraBase camera, Vector3 cameraPos, float deltaTime) =>
        Enabled ? CalcPositionInternal(camera, cameraPos, deltaTime) : new Vector2(cameraPos.X, cameraPos.Y);

    protected abstract Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime);
}

using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Lets the target move freely within a small window before the camera follows.</summary>
public abstract class CameraWindowFunctionBase : CameraFunctionBase
{
    /// <summary>Its centre in world units from the camera, its size in shares of the view.</summary>
    [Stored] public Rect Rect = new(0, 1, 0.06f, 0.14f);

    /// <summary>Narrows the camera's way up and down to the window around a point.</summary>
    public void GetMoveRangeY(Vector2 position, ref float minY, ref float maxY)
    {
        minY = MathF.Max(minY, position.Y - Rect.Height);
        maxY = MathF.Min(maxY, position.Y + Rect.Height);
    }

    protected Vector2 ClampPosition(GameCameraBase camera, Vector3 cameraPos)
    {
        var half = camera.ScreenSizeInWorldCoordinates * Rect.Size / 2;
        var centre = new Vector2(camera.BasePosition.X, camera.BasePosition.Y);
        var offset = new Vector2(cameraPos.X, cameraPos.Y) - centre - new Vector2(Rect.X, Rect.Y);
        return centre + offset - Vector2.Clamp(offset, -half, half);
    }
}

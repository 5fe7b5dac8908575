/*
 * Holds a camera position within the rectangle that the stage reports for it. The work is done in
 * LimitedSizeAndPositionToFieldEdge, which cameras reach through LimitCameraPosition, while
 * CalcPosition hands X and Y back unchanged.
 */
using System.Numerics;

namespace Yarv;

/// <summary>Keeps the view within the field.</summary>
public sealed class CameraBoundariesFunction : CameraFunctionBase
{
    public float FieldLeftBoundary { get; set; }

    public float FieldRightBoundary { get; set; }

    public float FieldTopBoundary { get; set; }

    public float FieldBottomBoundary { get; set; }

    /// <summary>Asks the stage how far the camera may go from there, and holds it within.</summary>
    public Vector3 LimitedSizeAndPositionToFieldEdge(GameCameraBase camera, Vector3 cameraPos)
    {
        if (!Enabled || !StageManager.IsValid)
            return cameraPos;
        // The base camera derives this range from the boundaries stored here, so it still rests on
        // those of the previous call or of SetupSpace.
        camera.GetMoveRangeY(out var minY, out var maxY);
        StageManager.I.GetBoundariesRect(
            new Vector2(cameraPos.X, cameraPos.Y), camera.ScreenSizeInWorldCoordinates, minY, maxY,
            out var left, out var right, out var top, out var bottom);
        (FieldLeftBoundary, FieldRightBoundary, FieldTopBoundary, FieldBottomBoundary) = (left, right, top, bottom);
        return camera.LimitedBoundaries(cameraPos, left, right, top, bottom);
    }

    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime) =>
        new(cameraPos.X, cameraPos.Y);
}

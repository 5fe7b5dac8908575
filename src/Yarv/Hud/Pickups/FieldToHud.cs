using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where the interface shows what the camera of the field sees.</summary>
static class FieldToHud
{
    /// <summary>What has to be multiplied to keep its size on the screen.</summary>
    public static float Scale => CameraManager.I.MainCamera.Alive() is { } main ? UIManager.I.UICamera.Size / main.CameraSize : 1;

    public static Vector3 Point(Vector3 place) =>
        CameraManager.I.TryGet2DPosition(place, Vector3.Zero, out var onCanvas) ? onCanvas with { Z = 0 } : place;
}

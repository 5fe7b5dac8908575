using System.Numerics;

namespace Yarv;

/// <summary>A place where the camera keeps within limits of its own. It has none yet.</summary>
public sealed class LockCameraArea : PlacementObject
{
    /// <summary>0 leaves that of the field.</summary>
    public float CameraSize => 0;

    /// <summary>Replaces the edges of the field by those of the area, as far as it has some.</summary>
    public bool TryGetBoundedPosition(ref float top, ref float bottom, ref float left, ref float right) => false;

    public Vector3 LimitedSizeAndPositionToFieldEdge(CharacterCamera camera, Vector3 cameraPos) => cameraPos;
}

using Engine;

namespace Yarv;

/// <summary>A camera of a space that one walks through.</summary>
public abstract class SpaceCamera : GameCameraBase
{
    /// <summary>Takes size and limits of the space.</summary>
    public void SetupSpace(SpaceBase space)
    {
        UpdateScreenSize(space.CameraSize, 0, Ease.Linear);
        FieldBoundaries.FieldLeftBoundary = space.Left;
        FieldBoundaries.FieldRightBoundary = space.Right;
        FieldBoundaries.FieldBottomBoundary = space.Bottom;
        FieldBoundaries.FieldTopBoundary = space.Top;
    }
}

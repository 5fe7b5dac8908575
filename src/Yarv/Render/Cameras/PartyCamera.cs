using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Looks at the party while it is put together.</summary>
public sealed class PartyCamera : GameCameraBase
{
    const float Depth = -16.5f;

    /// <param name="size">Half the height of the view.</param>
    public void Setup(Transform target, float size)
    {
        SetOwner(target);
        BasePosition = new Vector3(0, 0, Depth);
        (MyCamera.Orthographic, MyCamera.Near, MyCamera.Far) = (true, 0.1f, 30);
        UpdateScreenSize(size, 0, Ease.Linear);
        MoveCameraInstantlyToPosition(target.Position);
        MoveForceTargetPos();
    }
}

/*
 * Copies the parent's projection settings onto the camera of the same object in each late frame,
 * leaving its position and rotation alone.
 */
using Engine;

namespace Yarv;

/// <summary>Sees the world as its parent does.</summary>
[UpdateOrder(UpdateOrders.ChildCamera)]
[Needs(typeof(Camera))]
public sealed class ChildCamera : Component
{
    [Stored] public Camera? ParentCamera;

    Camera myCamera = null!;

    protected override void OnCreated() => myCamera = Get<Camera>()!;

    protected override void OnLateFrame()
    {
        // Without a parent the camera keeps the settings it last had.
        if (ParentCamera == null)
            return;
        (myCamera.Orthographic, myCamera.Size) = (ParentCamera!.Orthographic, ParentCamera.Size);
        (myCamera.Near, myCamera.Far, myCamera.FieldOfView) = (ParentCamera.Near, ParentCamera.Far, ParentCamera.FieldOfView);
        myCamera.Projection = ParentCamera.Projection;
    }
}

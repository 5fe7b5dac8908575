using Engine;

namespace Dravik;

/// <summary>Lets a clip lead a camera by its object's scale: near plane, far plane and field of view.</summary>
public sealed class MayaCameraConverter : Component
{
    Camera? camera;

    protected override void OnCreated() => camera = Get<Camera>(Scope.Children);

    protected override void OnLateFrame()
    {
        if (camera != null)
            (camera!.Near, camera.Far, camera.FieldOfView) = (Transform.LocalScale.X, Transform.LocalScale.Y, Transform.LocalScale.Z);
    }
}

using Engine;

namespace Dravik;

/// <summary>Turns its object towards the main camera.</summary>
public sealed class CameraFacingBillboard : Component
{
    protected override void OnLateFrame()
    {
        var camera = Camera.Main;
        if (camera != null)
            Transform.Rotation = Rotations.Look(-camera!.Transform.Forward, camera.Transform.Up);
    }
}

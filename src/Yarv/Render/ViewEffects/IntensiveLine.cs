using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Lines that run from all sides towards the middle of the view, for a moment of force. They lie over everything but the interface.</summary>
public sealed class IntensiveLine : ProceduralMeshBehaviour
{
    static readonly int AmountId = Shader.Id("_Amount");

    [Stored] public Material Material;

    /// <param name="amount">1 reaches far into the view, 0 ends it.</param>
    public void SetAmount(float amount)
    {
        Object.Active = amount > 0;
        MyMaterialPropertyBlock.Set(AmountId, amount);
        ApplyBlock();
    }

    public void SetColor(Color color)
    {
        MyMaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.Color, color);
        ApplyBlock();
    }

    /// <summary>Fills the view; its material sees to that, wherever the camera is.</summary>
    protected override Mesh CreateMesh() => new("IntensiveLinePlane")
    {
        Vertices = [new(-1, 1, 0), new(1, 1, 0), new(-1, -1, 0), new(1, -1, 0)],
        Uv = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)],
        Indices = [[0, 2, 1, 1, 2, 3]],
        Bounds = new Bounds(-Vector3.One, Vector3.One),
    };

    protected override void OnCreated()
    {
        base.OnCreated();
        MyMeshRenderer.SharedMaterial = Material;
        MyMeshRenderer.SortingLayerId = SortingLayerID.Overlay;
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (cameraManager.MainCamera == null)
            return;
        var camera = cameraManager.MainCamera!.MyCamera;
        Transform.Position = camera.Transform.Position + camera.Transform.Forward * camera.Near;
    }
}

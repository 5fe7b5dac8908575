/*
 * Builds a curved fan of triangles once, and keeps it near the far end of the camera's view.
 * SetScale, SetOffset and SetColor only store values or write them to the property block;
 * OnCameraLateUpdate adds the rest, hands the block over with ApplyBlock and then places the fan.
 * Without a parent camera nothing is handed over or moved.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The clouds: a fan that widens towards the viewer.</summary>
public sealed class CloudPlane : ProceduralMeshBehaviour
{
    const int Rows = 12;
    const float Distance = 0.5f;

    static readonly int ScaleId = Shader.Id("_Scale");
    static readonly int VolumeOffsetId = Shader.Id("_VolumeOffset");
    static readonly int VolumeScaleId = Shader.Id("_VolumeScale");

    [Stored] public Material CloudPlaneMat;
    [Stored] public Vector3 Offset;

    float volumeOffset;
    float volumeScale;

    public void SetScale(float scale) => volumeScale = scale;

    public void SetOffset(float value) => volumeOffset = value;

    public void SetColor(Color top, Color horizontal)
    {
        MyMaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.TopColor, top);
        MyMaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.HorizontalColor, horizontal);
    }

    protected override Mesh CreateMesh()
    {
        // Three vertices in a row: left, middle and right. Between two rows lie two quads of six
        // indices each, hence 12 for each row but the last.
        var (vertices, uv) = (new Vector3[Rows * 3], new Vector2[Rows * 3]);
        var indices = new int[(Rows - 1) * 12];
        for (var row = 0; row < Rows; row++)
        {
            // A quarter turn over the rows: row 0 has height 0 and depth 1, row 11 has height 1
            // and depth 0. The half width so grows from 0.5 to 2.5, and y from 0 to 0.5, which are
            // the limits in Bounds.
            var (height, depth) = MathF.SinCos(row / (Rows - 1f) * MathF.PI / 2);
            var width = 0.5f + 2 * (1 - depth);
            for (var column = 0; column < 3; column++)
            {
                vertices[row * 3 + column] = new Vector3((column - 1) * width, height / 2, 0);
                uv[row * 3 + column] = new Vector2(column / 2f, height);
            }

            if (row < Rows - 1)
                Join(row * 3, indices.AsSpan(row * 12));
        }

        return new Mesh("CloudPlane")
        {
            Vertices = vertices, Uv = uv, Indices = [indices], Bounds = new Bounds(new Vector3(-2.5f, 0, 0), new Vector3(2.5f, 0.5f, 0)),
        };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MyMeshRenderer.SortingLayerId = SortingLayerID.SkyPlane;
        MyMeshRenderer.SharedMaterial = CloudPlaneMat;
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null)
            return;
        var camera = ParentCamera!;
        MyMaterialPropertyBlock.Set(ScaleId, new Vector4(CameraPlanes.SizeAtFar(camera), 1, 1));
        MyMaterialPropertyBlock.Set(VolumeScaleId, volumeScale);
        MyMaterialPropertyBlock.Set(VolumeOffsetId, volumeOffset);
        ApplyBlock();
        Transform.Position = camera.ViewportToWorld(new Vector3(0.5f, 0.5f, camera.Far - Distance)) + Offset;
        // Turned towards the camera, because Join winds its triangles the other way round than
        // SkyPlane does. World up, not the camera's, keeps the clouds level when the camera rolls.
        Transform.Rotation = Rotations.Look(-camera.Transform.Forward, Vector3.UnitY);
    }

    static void Join(int first, Span<int> into)
    {
        // Offsets from the row's first vertex: 0 to 2 lie in this row, 3 to 5 in the next. For row
        // 1, first is 3, and the first triangle becomes 3, 4, 6.
        ReadOnlySpan<int> quads = [0, 1, 3, 3, 1, 4, 1, 2, 4, 4, 2, 5];
        for (var i = 0; i < quads.Length; i++)
            into[i] = first + quads[i];
    }
}

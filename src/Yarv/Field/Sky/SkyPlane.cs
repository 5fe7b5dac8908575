/*
 * Draws the sky as one flat mesh whose vertex colours give the gradient. SetMaterial swaps the
 * material and SetColor rewrites the colours in the mesh, whenever the sky changes;
 * OnCameraLateUpdate passes the view's size to the shader and puts the plane at the far end of the
 * view. The transform isn't scaled here: the mesh measures 1 by 1, and the size travels in the
 * property block.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The sky: colours that run into each other, behind everything.</summary>
public sealed class SkyPlane : ProceduralMeshBehaviour
{
    const float Distance = 0.01f;

    static readonly int ScaleId = Shader.Id("_Scale");

    [Stored] public Material[] SkyPlaneMats = [];

    /// <summary>Chooses one of the sky's materials. An unknown name changes nothing.</summary>
    public void SetMaterial(string materialName)
    {
        // The loop doesn't stop at a match, so of two materials with the same name the later one
        // stays.
        foreach (var material in SkyPlaneMats)
            if (material.Name == materialName)
                MyMeshRenderer.SharedMaterial = material;
    }

    /// <param name="top">Of the upper left corner.</param>
    /// <param name="right">Of the upper right corner.</param>
    /// <param name="horizontal">From the middle of the view down.</param>
    public void SetColor(Color top, Color right, Color horizontal)
    {
        // Vertices 0 to 2 are the upper edge, 3 to 5 the middle line, 6 and 7 the lower corners.
        // The colours from 3 on are equal, so the gradient fills the upper half and the lower half
        // is plain. A change to the order in CreateMesh must be followed here.
        var colours = MyMesh.Colours;
        (colours[0], colours[1], colours[2]) = ((Color32)top, (Color32)Color.Lerp(top, right, 0.5f), (Color32)right);
        colours.AsSpan(3).Fill((Color32)horizontal);
        MyMesh.Apply();
    }

    protected override Mesh CreateMesh() => new("SkyPlane")
    {
        Vertices =
        [
            new(-0.5f, 0.5f, 0), new(0, 0.5f, 0), new(0.5f, 0.5f, 0), new(-0.5f, 0, 0), new(0, 0, 0), new(0.5f, 0, 0), new(-0.5f, -0.5f, 0),
            new(0.5f, -0.5f, 0),
        ],
        Uv = [new(0, 1), new(0.5f, 1), new(1, 1), new(0, 0), new(0.5f, 0), new(1, 0), new(0, 0), new(1, 0)],
        Colours = new Color32[8],
        Indices = [[0, 1, 3, 1, 4, 3, 1, 2, 4, 4, 2, 5, 3, 5, 6, 6, 5, 7]],
        Bounds = new Bounds(new Vector3(-0.5f, -0.5f, 0), new Vector3(0.5f, 0.5f, 0)),
    };

    protected override void OnCreated()
    {
        base.OnCreated();
        MyMeshRenderer.SortingLayerId = SortingLayerID.SkyPlane;
        if (SkyPlaneMats.Length > 0)
            MyMeshRenderer.SharedMaterial = SkyPlaneMats[0];
        // CreateMesh leaves the colours at zero; this gives the sky a colour before the first call
        // from outside.
        SetColor(Color.White, Color.White, Color.White);
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null)
            return;
        var camera = ParentCamera!;
        MyMaterialPropertyBlock.Set(ScaleId, new Vector4(CameraPlanes.SizeAtFar(camera), 1, 0));
        ApplyBlock();
        Transform.Position = camera.ViewportToWorld(new Vector3(0.5f, 0.5f, camera.Far - Distance));
        Transform.Rotation = Rotations.Look(camera.Transform.Forward, camera.Transform.Up);
    }
}

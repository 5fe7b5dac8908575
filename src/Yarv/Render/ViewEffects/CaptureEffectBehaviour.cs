/*
 * Lays a textured rectangle before the main camera and keeps it filling the view. Creation builds
 * the mesh and its renderer, and each late camera update then places and sizes it anew. Subclasses
 * choose depth and picture section, and hand over picture and colour through Show, which needs the
 * renderer that OnCreated makes.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows what a camera has drawn before once more, over the whole view.</summary>
public abstract class CaptureEffectBehaviour : CameraFollowBehaviour
{
    [Stored] public Material Mat;
    [Stored] public float Alpha = 1;

    MeshRenderer meshRenderer = null!;

    /// <summary>How far behind the camera's near end it lies.</summary>
    protected virtual float Depth => 0.1f;

    /// <summary>The part of the picture that fills the view.</summary>
    protected virtual Rect Part => new(0, 0, 1, 1);

    /// <summary>
    /// Keeps its values between calls. What a subclass sets here reaches the renderer only with the
    /// next Show, so it has to be set before that.
    /// </summary>
    protected PropertyBlock Block { get; } = new();

    /// <summary>Shows a picture with a colour.</summary>
    protected void Show(Texture picture, Color colour)
    {
        Block.Set(GraphicsManager.I.PropertyID.MainTex, picture);
        Block.Set(GraphicsManager.I.PropertyID.Color, colour);
        meshRenderer.SetBlock(Block);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        meshRenderer = EngineUtility.AddMeshRenderer(Object);
        meshRenderer.Mesh = CreateMesh();
        meshRenderer.SortingLayerId = SortingLayerID.Overlay;
        meshRenderer.SharedMaterial = Mat;
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (cameraManager.MainCamera == null)
            return;
        var camera = cameraManager.MainCamera.MyCamera;
        var distance = camera.Near + Depth;
        // Half the view's height at that distance, as the mesh reaches from -1 to 1. Dividing by
        // 360 halves the angle and turns degrees into radians: 60 degrees at distance 0.4 give tan
        // 30° * 0.4, about 0.23.
        var half = camera.Orthographic ? camera.Size : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * distance;
        Transform.Position = camera.Transform.Position + camera.Transform.Forward * distance;
        Transform.Rotation = camera.Transform.Rotation;
        Transform.LocalScale = new Vector3(half * camera.Aspect, half, 1);
    }

    protected override void OnDestroyed()
    {
        Destroy(meshRenderer.Mesh);
        base.OnDestroyed();
    }

    Mesh CreateMesh()
    {
        // Read once, at creation, so a Part that changes later has no effect.
        var part = Part;
        return new Mesh("CaptureDisplayPlane")
        {
            Vertices = [new(-1, 1, 0), new(1, 1, 0), new(-1, -1, 0), new(1, -1, 0)],
            Uv = [new(part.X, part.Top), new(part.Right, part.Top), new(part.X, part.Y), new(part.Right, part.Y)],
            Indices = [[0, 1, 2, 2, 1, 3]],
            Bounds = new Bounds(new Vector3(-1, -1, 0), new Vector3(1, 1, 0)),
        };
    }
}

using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A layer of a backdrop. It goes with the camera at its own pace and repeats itself. What is solid in it is drawn so, except while the
/// backdrop fades.
/// </summary>
public sealed class BGLayerObject : CameraFollowBehaviour
{
    /// <summary>Copies lie a little nearer, so that edges don't fight for a pixel.</summary>
    const float CopyDepth = -0.1f;

    /// <summary>How much of the fog colour and of the sky the layer takes on.</summary>
    [Stored] public float FogPower;

    [Stored] public float SkyTopPower;

    /// <summary>The point of the layer that lies in the field's lower left corner.</summary>
    [Stored] public Vector2 VisibleStartPosition;

    /// <summary>The part that repeats.</summary>
    [Stored] public Rect VisibleArea;

    /// <summary>How much of the camera's way the layer goes along: 1 stands still before the viewer.</summary>
    [Stored] public float HorizontalFixSpeedRate = 1;

    [Stored] public float VerticalFixSpeedRate = 1;

    /// <summary>Stands in for the materials of what is solid while the backdrop fades.</summary>
    [Stored] public Material? FadingMaterial;

    [Stored] public bool IsEnableLoopHorizontal = true;
    [Stored] public bool IsEnableLoopVertical;

    readonly List<Renderer> renderers = [];
    readonly PropertyBlock block = new();
    (Renderer Renderer, Material[] Solid, Material[] Fading)[] solids = [];
    Transform? horizontalCopy;
    Transform? verticalCopy;
    Transform? doubleCopy;
    BGMistObject? mist;
    Rect fieldRect;
    float depth;
    int baseDepthId;
    int maxDepthId;

    public void Setup(Rect rect)
    {
        fieldRect = rect;
        if (renderers.Count > 0)
            return;
        depth = Transform.LocalPosition.Z;
        CreateCopies();
        mist = Get<BGMistObject>();
        if (mist != null)
            mist!.Setup();
        GetAll(Scope.Children, renderers);
        solids = [.. FindSolids()];
        foreach (var renderer in renderers)
        {
            renderer.GetBlock(block);
            block.Set(GraphicsManager.I.PropertyID.FogPower, FogPower);
            block.Set(GraphicsManager.I.PropertyID.SkyTopPower, SkyTopPower);
            renderer.SetBlock(block);
        }
    }

    /// <summary>Tells the layer its place among all, from the nearest.</summary>
    public void SetDepthInfo(int index, int count)
    {
        (baseDepthId, maxDepthId) = (index, count);
        SetColor(Color.White);
    }

    public void SetColor(Color color)
    {
        foreach (var renderer in renderers)
        {
            renderer.Order = maxDepthId - baseDepthId;
            if (renderer is SpriteRenderer sprite)
            {
                sprite.Colour = color;
                continue;
            }

            renderer.GetBlock(block);
            block.Set(GraphicsManager.I.PropertyID.Color, color);
            renderer.SetBlock(block);
        }

        foreach (var (renderer, solid, fading) in solids)
            if (color.A < 1)
            {
                renderer.SharedMaterials = fading;
                renderer.SortingLayerId = SortingLayerID.GetTransparentId(renderer.SortingLayerId);
            }
            else
            {
                renderer.SharedMaterials = solid;
                renderer.SortingLayerId = SortingLayerID.GetOpaqueId(renderer.SortingLayerId);
                renderer.Order = baseDepthId;
            }
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (cameraManager.MainCamera == null)
            return;
        var camera = cameraManager.MainCamera!;
        var battle = cameraManager.CachedCharacterCamera;
        var size = battle != null && battle!.IsZoomingAttackHit ? battle.RestingSize : camera.ZoomedCameraSize;
        var view = new Vector2(camera.Transform.Position.X, camera.Transform.Position.Y);
        var way = view - fieldRect.Min - new Vector2(camera.MyCamera.Aspect, 1) * size;
        var start = fieldRect.Min - VisibleStartPosition;
        var along = new Vector2(way.X * HorizontalFixSpeedRate, MathF.Max(0, way.Y) * VerticalFixSpeedRate);
        var place = start + along;
        if (IsEnableLoopHorizontal)
            place.X += Repeats(way.X - along.X, VisibleArea.Width);
        if (IsEnableLoopVertical)
            place.Y += Repeats(way.Y - along.Y, VisibleArea.Height);
        Transform.LocalPosition = new Vector3(place, depth);
        PlaceCopies(view);
        if (mist != null)
            mist!.Place(camera.CullingRect);
    }

    /// <summary>The way in whole repetitions.</summary>
    static float Repeats(float way, float length) => length > 0 ? MathF.Floor((way + length / 2) / length) * length : 0;

    void PlaceCopies(Vector2 view)
    {
        var middle = VisibleArea.Centre + new Vector2(Transform.Position.X, Transform.Position.Y);
        var step = new Vector2(
            view.X < middle.X ? -VisibleArea.Width : VisibleArea.Width, view.Y < middle.Y ? -VisibleArea.Height : VisibleArea.Height);
        if (horizontalCopy != null)
            horizontalCopy.LocalPosition = new Vector3(step.X, 0, CopyDepth);
        if (verticalCopy != null)
            verticalCopy.LocalPosition = new Vector3(0, step.Y, CopyDepth);
        if (doubleCopy != null)
            doubleCopy.LocalPosition = new Vector3(step, CopyDepth);
    }

    void CreateCopies()
    {
        // All are made before one is hung below the layer, or they would hold copies themselves.
        var horizontal = IsEnableLoopHorizontal ? Copy() : null;
        var vertical = IsEnableLoopVertical ? Copy() : null;
        var both = IsEnableLoopHorizontal && IsEnableLoopVertical ? Copy() : null;
        (horizontalCopy, verticalCopy, doubleCopy) = (Hang(horizontal), Hang(vertical), Hang(both));
    }

    SceneObject Copy()
    {
        var copy = Instantiate(Object, Transform.Parent);
        DestroyNow(copy.Get<BGLayerObject>());
        DestroyNow(copy.Get<BGMistObject>());
        return copy;
    }

    Transform? Hang(SceneObject? copy)
    {
        if (copy == null)
            return null;
        copy.Transform.SetParent(Transform, false);
        copy.Transform.LocalRotation = Quaternion.Identity;
        copy.Transform.LocalScale = Vector3.One;
        return copy.Transform;
    }

    IEnumerable<(Renderer Renderer, Material[] Solid, Material[] Fading)> FindSolids()
    {
        foreach (var renderer in renderers)
            if (Array.Exists(renderer.SharedMaterials, static material => material.Shader.Opaque))
                yield return (renderer, renderer.SharedMaterials, [FadingMaterial != null ? FadingMaterial : Shaders.FlatMaterial]);
    }
}

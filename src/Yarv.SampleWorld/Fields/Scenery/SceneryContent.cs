/*
 * Turns a list of drawn layers into one backdrop object. Each layer is painted into a sprite
 * through the cache, cut by SceneryMesh into a solid and a clear mesh, and hung under a
 * BGLayerObject that holds how it follows the camera. Mist and lights are added only where the
 * layer has them. Drawings count y downwards in their own units, so heights are turned round at
 * the ground and divided by Unit.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Builds what lies behind the fields.</summary>
static class SceneryContent
{
    /// <summary>Units of the drawings in one of the field, so that pictures show as they are drawn.</summary>
    public const float Unit = 1024 / (2 * CameraManager.DefaultCameraSize);

    /// <summary>Of the farthest layer; the others stand before it.</summary>
    const float Depth = 60;

    /// <summary>
    /// Distance from one layer to the next: they lie at 60, 50, 40 and so on. A seventh would lie
    /// at 0, in the plane of the field.
    /// </summary>
    const float Step = 10;

    /// <summary>Of the field from the camera.</summary>
    const float CameraDistance = 20;

    /// <summary>
    /// One material serves each mist; what differs, such as colour and edges, is set on the
    /// BGMistObject.
    /// </summary>
    static readonly Material Haze = Material(StageShaders.FarClear, Texture.White, "haze");

    /// <summary>How far before the camera something lies that covers a layer and all behind it, but not the next.</summary>
    public static float DepthBefore(int layer) => Depth - (layer + 0.5f) * Step + CameraDistance;

    /// <param name="layers">Far to near.</param>
    public static BGObject Build(BuildCache cache, string name, IReadOnlyList<SceneryLayer> layers)
    {
        var backdrop = SceneObject.Template(name).Add<BGObject>();
        for (var i = 0; i < layers.Count; i++)
            AddLayer(cache, backdrop, layers[i], $"{name}_{i}", Depth - i * Step);
        return backdrop;
    }

    static void AddLayer(BuildCache cache, BGObject backdrop, SceneryLayer drawn, string name, float depth)
    {
        var layer = new SceneObject(name, backdrop.Transform).Add<BGLayerObject>();
        layer.Transform.LocalPosition = new Vector3(0, 0, depth);
        (layer.FogPower, layer.HorizontalFixSpeedRate, layer.VerticalFixSpeedRate) = (drawn.Haze, drawn.FollowX, drawn.FollowY);
        layer.VisibleStartPosition = new Vector2(0, -Stops.Ground);

        var sprite = Paint(cache, name, drawn.Draw);
        // The height is that of the trimmed sprite, but the width is set to the exact length after
        // which the drawing repeats.
        layer.VisibleArea = sprite.Area with { X = 0, Width = SceneryLayer.Width / Unit };
        var (texture, solid, clear) = SceneryMesh.Cut(sprite);
        // The clear mesh gets this very material, so a change to it shows there; the solid mesh
        // has one of its own.
        layer.FadingMaterial = Material(StageShaders.FarClear, texture, name);
        Add(layer, "solid", solid, Material(StageShaders.FarSolid, texture, name + "_solid"), 0);
        Add(layer, "clear", clear, layer.FadingMaterial, 0);
        if (drawn.Mist is { } mist)
            AddMist(layer, mist);
        if (drawn.Lights is { } draw)
            AddLights(layer, Paint(cache, name + "_lights", draw));
    }

    static void AddMist(BGLayerObject layer, SceneryMist drawn)
    {
        var mist = layer.Add<BGMistObject>();
        (mist.Material, mist.BaseColor, mist.IsAttachBottom) = (Haze, Color.White.Faded(drawn.Thickness), false);
        (mist.TopY, mist.TopGradationSize) = ((SceneryLayer.Ground - drawn.Top) / Unit, drawn.Fade / Unit);
        (mist.BottomY, mist.BottomGradationSize) = ((SceneryLayer.Ground - drawn.Bottom) / Unit, drawn.Fade / Unit);
    }

    static void AddLights(BGLayerObject layer, Sprite sprite)
    {
        var (texture, solid, clear) = SceneryMesh.Cut(sprite);
        var material = Material(StageShaders.Lights, texture, sprite.Name);
        // Lights lie 1 nearer than their layer, far less than Step, so they stay behind the next
        // one.
        Add(layer, "lights", solid, material, -1);
        Add(layer, "glimmer", clear, material, -1);
    }

    static void Add(BGLayerObject layer, string name, Mesh mesh, Material material, float depth)
    {
        // A picture without a wholly opaque cell has an empty solid mesh, which gets no object.
        if (mesh.Vertices.Length == 0)
            return;
        var part = new SceneObject(name, layer.Transform).Add<MeshRenderer>();
        part.Transform.LocalPosition = new Vector3(0, 0, depth);
        (part.Mesh, part.SharedMaterial, part.SortingLayerId) = (mesh, material, SortingLayerID.BackGround);
    }

    static Material Material(Shader shader, Texture texture, string name)
    {
        var material = new Material(shader) { Name = name };
        material.Set(Shaders.MainTexture, texture);
        return material;
    }

    static Sprite Paint(BuildCache cache, string name, Action<SKCanvas> draw)
    {
        var whole = new Picture(name, new(0, SceneryLayer.Top, SceneryLayer.Width, SceneryLayer.Bottom), draw)
        {
            Scale = 1, Anchor = new(0, SceneryLayer.Ground),
        };
        // The version is part of both cache keys, so a drawing with another version does not get
        // the stored rows or sprite.
        var version = CodeVersion.Of(draw);
        // The file holds two floats, first the top and then the bottom, in the order FindRows
        // writes them.
        var rows = MemoryMarshal.Cast<byte, float>(cache.File($"rows of {name} {version}", () => FindRows(whole)));
        var part = whole with { Area = whole.Area with { Top = rows[0], Bottom = rows[1] } };
        return SpriteBook.Single(part, Unit, cache, $"{version} {part.Area}");
    }

    /// <summary>From where to where there is something.</summary>
    static byte[] FindRows(Picture whole)
    {
        // An eighth of the size is enough to find the rows: 1400 units become 175 rows.
        using var sketch = (whole with { Scale = 0.125f }).Render();
        var (first, last) = (sketch.Height, 0);
        for (var y = 0; y < sketch.Height; y++)
            for (var x = 0; x < sketch.Width; x++)
                if (sketch.GetPixel(x, y).Alpha > 0)
                    (first, last) = (System.Math.Min(first, y), y + 1);
        // One row more on each side leaves room for what the sketch is too coarse to show. Rows 50
        // to 119 give -8 to 568.
        return MemoryMarshal.AsBytes((ReadOnlySpan<float>)[At(first - 1), At(last + 1)]).ToArray();

        // The 8 undoes the scale of 0.125 and must change with it.
        static float At(int row) => System.Math.Clamp(SceneryLayer.Top + row * 8, SceneryLayer.Top, SceneryLayer.Bottom);
    }
}

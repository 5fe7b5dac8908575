using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One picture, repeated downwards to any length as a single mesh.</summary>
public sealed class TestLongObject : PlacementObject
{
    /// <summary>Which point of the strip stands on the object's place, row by row from the upper left.</summary>
    public enum PivotType
    {
        LeftTop,
        MiddleTop,
        RightTop,
        LeftCenter,
        MiddleCenter,
        RightCenter,
        LeftBottom,
        MiddleBottom,
        RightBottom,
    }

    /// <summary>In pictures, the last of which may be cut off.</summary>
    [Stored] public float Length = 1;

    [Stored] public Sprite BaseSprite;
    [Stored] public PivotType Pivot = PivotType.MiddleCenter;

    Mesh? mesh;

    /// <summary>Whole pieces are as high as the picture is wide.</summary>
    internal static Mesh Build(float length, Vector2 size, PivotType pivot)
    {
        var (count, whole) = ((int)MathF.Ceiling(length), (int)MathF.Floor(length));
        var rest = length - whole;
        var (vertices, uv, indices) = (new Vector3[count * 4], new Vector2[count * 4], new int[count * 6]);
        for (var i = 0; i < count; i++)
        {
            var isWhole = i < whole;
            var top = -i * size.X;
            var bottom = isWhole ? top - size.X : top - size.Y * rest;
            var (corner, half, cut) = (i * 4, size.X / 2, isWhole ? 0 : 1 - rest);
            ReadOnlySpan<Vector3> corners = [new(-half, top, 0), new(half, top, 0), new(-half, bottom, 0), new(half, bottom, 0)];
            corners.CopyTo(vertices.AsSpan(corner));
            ReadOnlySpan<Vector2> places = [new(0, 1), new(1, 1), new(0, cut), new(1, cut)];
            places.CopyTo(uv.AsSpan(corner));
            ReadOnlySpan<int> triangles = [corner, corner + 1, corner + 3, corner, corner + 3, corner + 2];
            triangles.CopyTo(indices.AsSpan(i * 6));
        }

        // It hangs from its upper middle so far.
        var height = count == 0 ? 0 : -vertices[^1].Y;
        var shift = new Vector3(-((int)pivot % 3 - 1) * size.X / 2, (int)pivot / 3 * height / 2, 0);
        for (var i = 0; i < vertices.Length; i++)
            vertices[i] += shift;
        return new Mesh("myMesh") { Vertices = vertices, Uv = uv, Indices = [indices] };
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        mesh = Build(Length, BaseSprite.Area.Size, Pivot);
        mesh.Apply();
        var renderer = Get<MeshRenderer>() is { } own ? own : Add<MeshRenderer>();
        renderer.Mesh = mesh;
        var picture = new PropertyBlock();
        picture.Set(Shaders.MainTexture, BaseSprite.Texture);
        renderer.SetBlock(picture);
    }

    protected override void OnDestroyed()
    {
        if (mesh != null)
            Destroy(mesh!);
        base.OnDestroyed();
    }
}

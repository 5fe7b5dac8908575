/*
 * Builds meshes from a sprite's area: one quad, or a ring of quads whose vertices, texture
 * coordinates and indices are filled in card by card and applied at the end.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pictures as cards that turn in space and stretch with their object.</summary>
static class PaperMeshes
{
    public static Mesh Card(Sprite sprite) => Mesh.Quad($"card {sprite.Name}", sprite.Area);

    /// <summary>Cards that hang around an upright axis, faces outwards.</summary>
    public static Mesh Carousel(Sprite sprite, int count, float radius)
    {
        var mesh = new Mesh($"carousel {sprite.Name}") { Vertices = new Vector3[count * 4], Uv = new Vector2[count * 4] };
        List<int> indices = [];
        for (var i = 0; i < count; i++)
        {
            // With a count of 4, card 0 hangs at (0, 0, -radius) with its right along x, and card
            // 1 at (radius, 0, 0) with its right along z.
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / count);
            var (middle, right) = (new Vector3(sin, 0, -cos) * radius, new Vector3(cos, 0, sin));
            var area = sprite.Area;
            Vector2[] corners = [area.Min, new(area.X, area.Top), area.Max, new(area.Right, area.Y)];
            for (var corner = 0; corner < 4; corner++)
            {
                mesh.Vertices[i * 4 + corner] = middle + right * corners[corner].X + Vector3.UnitY * corners[corner].Y;
                mesh.Uv[i * 4 + corner] = (corners[corner] - area.Min) / area.Size;
            }

            // Two triangles share the diagonal from corner 0 to corner 2; card 1 gets 4, 5, 6 and
            // 4, 6, 7.
            foreach (var corner in new[] { 0, 1, 2, 0, 2, 3 })
                indices.Add(i * 4 + corner);
        }

        mesh.Indices = [[.. indices]];
        mesh.Apply();
        return mesh;
    }
}

/*
 * Builds the vertices of all particles of one draw in a single shared array, which grows and is
 * used again by every system, so calls must not overlap. Pictures lays a flat quad along two given
 * axes, while Meshes writes a full copy of the mesh for each particle and passes it through
 * Quads.Join. Both ask Room for space, then cut the filled front off the span after each particle.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Writes particles as quads in the world. The result holds until the next call: painters copy it.</summary>
static class ParticleQuads
{
    static CanvasVertex[] corners = new CanvasVertex[4 * 256];

    /// <param name="particles">The live ones.</param>
    /// <param name="life">Their size and colour over life.</param>
    /// <param name="matrix">From the particles' space to the world.</param>
    /// <param name="right">Axis of the pictures, as long as a unit.</param>
    /// <param name="up">The other axis.</param>
    /// <param name="turn">What a degree of rotation counts.</param>
    /// <param name="area">The picture's place around its pivot.</param>
    /// <param name="uv">Its place in the texture.</param>
    public static ReadOnlySpan<CanvasVertex> Pictures(
        ReadOnlySpan<Particle> particles, LifeTable life, scoped in Matrix4x4 matrix,
        Vector3 right, Vector3 up, float turn, Rect area, Rect uv)
    {
        var room = Room(particles.Length * 4);
        var (lowLeft, highLeft, highRight, lowRight) = (uv.Min, new Vector2(uv.X, uv.Top), uv.Max, new Vector2(uv.Right, uv.Y));
        // Particles that live in the world come with the identity, which saves a transform for
        // each.
        var moves = !matrix.IsIdentity;
        foreach (ref readonly var particle in particles)
        {
            var share = particle.Age / particle.Lifetime;
            var size = particle.Size * life.Size(share);
            var colour = life.HasColours ? life.Colour(share, particle.Colour) : particle.Colour;
            var centre = moves ? Vector3.Transform(particle.Position, matrix) : particle.Position;
            var (x, y) = (right * size, up * size);
            if (particle.Rotation != 0)
            {
                // Both axes turn from their old values at once; at 90 degrees right becomes up and
                // up becomes left. A negative turn reverses this for mirrored objects.
                var (sin, cos) = MathF.SinCos(particle.Rotation * turn);
                (x, y) = (x * cos + y * sin, y * cos - x * sin);
            }

            // The centre goes into the sideways parts only, so that each sum of two below counts
            // it once.
            var (left, low) = (centre + x * area.X, y * area.Y);
            var (far, high) = (centre + x * area.Right, y * area.Top);
            room[3] = new CanvasVertex(far + low, lowRight, colour);
            room[2] = new CanvasVertex(far + high, highRight, colour);
            room[1] = new CanvasVertex(left + high, highLeft, colour);
            room[0] = new CanvasVertex(left + low, lowLeft, colour);
            room = room[4..];
        }

        // The span in room has been cut down to nothing by now, so the result is taken from the
        // array again.
        return corners.AsSpan(0, particles.Length * 4);
    }

    public static ReadOnlySpan<CanvasVertex> Meshes(
        ReadOnlySpan<Particle> particles, LifeTable life, Mesh mesh, Vector3 axis, scoped in Matrix4x4 matrix, float unit)
    {
        // Only the first index list is drawn; a mesh without one gives no vertices.
        var indices = mesh.Indices.Length > 0 ? mesh.Indices[0] : [];
        var room = Room(particles.Length * indices.Length);
        // A mirroring matrix flips the winding of triangles; writing the corners backwards flips
        // it back.
        var mirrored = matrix.GetDeterminant() < 0;
        // Normalising a zero axis would give NaN in every vertex.
        axis = axis == Vector3.Zero ? Vector3.UnitZ : Vector3.Normalize(axis);
        foreach (ref readonly var particle in particles)
        {
            var share = particle.Age / particle.Lifetime;
            var place = Matrix4x4.CreateScale(particle.Size * life.Size(share) * unit)
                * Matrix4x4.CreateFromAxisAngle(axis, particle.Rotation * MathF.PI / 180);
            // Set after scale and turn, so that neither shifts the particle; the matrix then
            // carries the whole into the world.
            place.Translation = particle.Position;
            place *= matrix;
            var colour = life.Colour(share, particle.Colour);
            for (var i = 0; i < indices.Length; i++)
                room[mirrored ? indices.Length - 1 - i : i] = Corner(mesh, indices[i], place, colour);
            room = room[indices.Length..];
        }

        return Quads.Join(corners.AsSpan(0, particles.Length * indices.Length));
    }

    /// <summary>
    /// Texture places and colours may be missing or fewer than the vertices: such a corner gets
    /// zero, or the particle's colour alone.
    /// </summary>
    static CanvasVertex Corner(Mesh mesh, int index, in Matrix4x4 place, Color32 colour) => new(
        Vector3.Transform(mesh.Vertices[index], place),
        index < mesh.Uv.Length ? mesh.Uv[index] : Vector2.Zero,
        index < mesh.Colours.Length ? (Color32)((Color)mesh.Colours[index] * colour) : colour);

    static Span<CanvasVertex> Room(int count)
    {
        // Old vertices are dropped, not copied, as callers write the whole span anew. At least
        // doubling keeps this rare: 300 pictures need 1200, so 1024 becomes 2048.
        if (corners.Length < count)
            corners = new CanvasVertex[Math.Max(count, corners.Length * 2)];
        return corners.AsSpan(0, count);
    }
}

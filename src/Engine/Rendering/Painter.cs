using System;
using System.Numerics;

namespace Engine;

/// <summary>Gathers what is drawn, in order, into as few calls as changes of texture and material need.</summary>
sealed class Painter
{
    CanvasVertex[] vertices = new CanvasVertex[4096];
    DrawCommand[] commands = new DrawCommand[64];
    int vertexCount;
    int commandCount;

    /// <summary>Holds for all that follows.</summary>
    public DrawState State;

    public ReadOnlySpan<CanvasVertex> Vertices => vertices.AsSpan(0, vertexCount);

    public ReadOnlySpan<DrawCommand> Commands => commands.AsSpan(0, commandCount);

    public void Clear()
    {
        Array.Clear(commands, 0, commandCount);
        vertexCount = 0;
        commandCount = 0;
        State = default;
    }

    /// <summary>Draws flat shapes that are in world space already: four corners for each, one after the other around it.</summary>
    public void Quads(Material material, Texture texture, PropertyBlock? block, ReadOnlySpan<CanvasVertex> corners)
    {
        if (corners.IsEmpty)
            return;
        corners.CopyTo(Room(corners.Length));
        if (commandCount > 0 && block is null)
        {
            ref var last = ref commands[commandCount - 1];
            if (ReferenceEquals(last.Material, material) && ReferenceEquals(last.Texture, texture)
                && last.Block is null && last.Mesh is null && last.State == State)
            {
                last.Count += corners.Length;
                return;
            }
        }

        Add(new DrawCommand
        {
            Material = material,
            Texture = texture,
            Block = block,
            First = vertexCount - corners.Length,
            Count = corners.Length,
            Matrix = Matrix4x4.Identity,
        });
    }

    /// <summary>A sub-mesh that doesn't exist draws nothing. With bones, the matrix only tells whether the body is mirrored.</summary>
    public void Mesh(Material material, Mesh mesh, int subMesh, PropertyBlock? block, in Matrix4x4 matrix, Skin? skin = null)
    {
        if ((uint)subMesh < (uint)mesh.Indices.Length && mesh.Indices[subMesh].Length > 0)
            Add(new DrawCommand { Material = material, Mesh = mesh, First = subMesh, Block = block, Matrix = matrix, Skin = skin });
    }

    public void ClearDepth() => Add(default);

    void Add(DrawCommand command)
    {
        if (commandCount == commands.Length)
            Array.Resize(ref commands, commandCount * 2);
        command.State = State;
        commands[commandCount++] = command;
    }

    Span<CanvasVertex> Room(int count)
    {
        if (vertexCount + count > vertices.Length)
            Array.Resize(ref vertices, Math.Max(vertices.Length * 2, vertexCount + count));
        vertexCount += count;
        return vertices.AsSpan(vertexCount - count, count);
    }
}

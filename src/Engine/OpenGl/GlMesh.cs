using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh on the card: one buffer for each kind of data and one index list for each sub-mesh.</summary>
sealed class GlMesh : NativeData
{
    readonly GL gl;
    readonly uint arrays;
    readonly uint[] buffers = new uint[4];
    uint[] indexBuffers = [];

    public GlMesh(GL gl, Mesh mesh) : base(mesh.Vertices.Length * 36L)
    {
        this.gl = gl;
        arrays = gl.GenVertexArray();
        gl.GenBuffers(buffers);
    }

    public void Update(Mesh mesh)
    {
        gl.BindVertexArray(arrays);
        Fill<System.Numerics.Vector3>(0, mesh.Vertices, 3, VertexAttribPointerType.Float);
        Fill<System.Numerics.Vector2>(1, mesh.Uv, 2, VertexAttribPointerType.Float);
        Fill<Color32>(2, mesh.Colours, 4, VertexAttribPointerType.UnsignedByte);
        Fill<System.Numerics.Vector3>(3, mesh.Normals, 3, VertexAttribPointerType.Float);
        if (indexBuffers.Length != mesh.Indices.Length)
        {
            gl.DeleteBuffers(indexBuffers);
            indexBuffers = new uint[mesh.Indices.Length];
            gl.GenBuffers(indexBuffers);
        }

        for (var i = 0; i < indexBuffers.Length; i++)
        {
            gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffers[i]);
            gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Indices[i], BufferUsageARB.DynamicDraw);
        }
    }

    /// <summary>Data that the mesh lacks read as white.</summary>
    public unsafe void Draw(Mesh mesh, int subMesh)
    {
        gl.BindVertexArray(arrays);
        if (mesh.Colours.Length == 0)
            gl.VertexAttrib4(2, 1f, 1f, 1f, 1f);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffers[subMesh]);
        gl.DrawElements(PrimitiveType.Triangles, (uint)mesh.Indices[subMesh].Length, DrawElementsType.UnsignedInt, null);
    }

    protected override void Free()
    {
        gl.DeleteVertexArray(arrays);
        gl.DeleteBuffers(buffers);
        gl.DeleteBuffers(indexBuffers);
    }

    unsafe void Fill<T>(uint place, T[] data, int parts, VertexAttribPointerType type) where T : unmanaged
    {
        if (data.Length == 0)
        {
            gl.DisableVertexAttribArray(place);
            return;
        }

        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffers[place]);
        gl.BufferData<byte>(BufferTargetARB.ArrayBuffer, MemoryMarshal.AsBytes<T>(data), BufferUsageARB.DynamicDraw);
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, parts, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(T), null);
    }
}

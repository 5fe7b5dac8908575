/*
 * Copies a mesh's vertices, UVs, colours, normals and bone weights into five separate buffers, and
 * each sub-mesh's indices into a buffer of its own. Update must run before the first Draw, because
 * the constructor only reserves names and leaves the list of index buffers empty. Fill records in
 * `filled` which kinds of data the mesh has, and Describe and Draw go by those flags. GlSkin
 * shares the buffers by calling Describe and BindIndices while its own vertex array is bound.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh on the card: one buffer for each kind of data and one index list for each sub-mesh.</summary>
sealed class GlMesh : NativeData
{
    /// <summary>
    /// Slots in `buffers` and `filled`. Slots 0 to 3 are also the attribute numbers in the shader,
    /// while slot 4 feeds attributes 4 and 5.
    /// </summary>
    const int Colours = 2;
    const int Weights = 4;

    readonly GL gl;
    readonly uint arrays;
    readonly uint[] buffers = new uint[5];
    readonly bool[] filled = new bool[5];
    uint[] indexBuffers = [];

    public GlMesh(GL gl, Mesh mesh) : base(mesh.Vertices.Length * 36L)
    {
        this.gl = gl;
        arrays = gl.GenVertexArray();
        gl.GenBuffers(buffers);
    }

    public void Update(Mesh mesh)
    {
        // Bound first, since the attribute pointers and the index buffer binding are recorded in
        // the bound vertex array.
        gl.BindVertexArray(arrays);
        Fill(0, mesh.Vertices);
        Fill(1, mesh.Uv);
        Fill(Colours, mesh.Colours);
        Fill(3, mesh.Normals);
        Fill(Weights, mesh.Weights);
        // Has to follow the Fill calls, whose flags decide which attributes are switched on.
        Describe();
        // Buffers are kept while the number of sub-meshes stays the same; only their contents are
        // replaced.
        if (indexBuffers.Length != mesh.Indices.Length)
        {
            gl.DeleteBuffers(indexBuffers);
            indexBuffers = new uint[mesh.Indices.Length];
            gl.GenBuffers(indexBuffers);
        }

        for (var i = 0; i < indexBuffers.Length; i++)
        {
            BindIndices(i);
            gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Indices[i], BufferUsageARB.DynamicDraw);
        }
    }

    /// <summary>Data that the mesh lacks read as white.</summary>
    public unsafe void Draw(Mesh mesh, int subMesh)
    {
        gl.BindVertexArray(arrays);
        // A switched-off attribute reads one constant value. That constant belongs to the context
        // and not to the vertex array, so it is set again at each draw.
        if (!filled[Colours])
            gl.VertexAttrib4(Colours, 1f, 1f, 1f, 1f);
        // The vertex array remembers just one index buffer, and Update leaves the last sub-mesh's
        // bound.
        BindIndices(subMesh);
        gl.DrawElements(PrimitiveType.Triangles, (uint)mesh.Indices[subMesh].Length, DrawElementsType.UnsignedInt, null);
    }

    /// <summary>Tells the bound vertex array where the vertices lie.</summary>
    public unsafe void Describe()
    {
        Describe(0, 3, VertexAttribPointerType.Float, sizeof(Vector3));
        Describe(1, 2, VertexAttribPointerType.Float, sizeof(Vector2));
        Describe(Colours, 4, VertexAttribPointerType.UnsignedByte, sizeof(Color32));
        Describe(3, 3, VertexAttribPointerType.Float, sizeof(Vector3));
        if (!filled[Weights])
            return;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffers[Weights]);
        gl.EnableVertexAttribArray(4);
        // The integer variant hands the four bone numbers to the shader unconverted. The weights
        // follow them, 4 bytes into each BoneWeight.
        gl.VertexAttribIPointer(4, 4, VertexAttribIType.UnsignedByte, (uint)sizeof(BoneWeight), null);
        gl.EnableVertexAttribArray(5);
        gl.VertexAttribPointer(5, 4, VertexAttribPointerType.Float, false, (uint)sizeof(BoneWeight), (void*)4);
    }

    public void BindIndices(int subMesh) => gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffers[subMesh]);

    protected override void Free()
    {
        gl.DeleteVertexArray(arrays);
        gl.DeleteBuffers(buffers);
        gl.DeleteBuffers(indexBuffers);
    }

    unsafe void Describe(uint place, int parts, VertexAttribPointerType type, int stride)
    {
        if (!filled[place])
        {
            gl.DisableVertexAttribArray(place);
            return;
        }

        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffers[place]);
        gl.EnableVertexAttribArray(place);
        // Bytes are normalised, so 255 arrives as 1.0; floats pass as they are.
        gl.VertexAttribPointer(place, parts, type, type == VertexAttribPointerType.UnsignedByte, (uint)stride, null);
    }

    void Fill<T>(int place, T[] data) where T : unmanaged
    {
        // For empty data the buffer keeps its old contents, and the flag stops Describe from
        // pointing at them.
        filled[place] = data.Length > 0;
        if (!filled[place])
            return;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffers[place]);
        gl.BufferData<byte>(BufferTargetARB.ArrayBuffer, MemoryMarshal.AsBytes<T>(data), BufferUsageARB.DynamicDraw);
    }
}

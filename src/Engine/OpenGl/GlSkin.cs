/*
 * Draws a shared GlMesh with colours or triangles of one body's own, through a second vertex array
 * that points at the mesh's buffers. Update must run before Draw, as it fills that array and notes
 * which data are the body's own. Own indices lie in one buffer, sub-mesh after sub-mesh, while the
 * mesh has a buffer for each.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>One body's own triangles and colours on the card, beside the vertices that it shares with its copies.</summary>
sealed class GlSkin : NativeData
{
    readonly GL gl;
    readonly GlMesh mesh;
    readonly uint arrays;
    readonly uint colours;
    readonly uint indices;
    bool ownColours;
    bool ownIndices;

    public GlSkin(GL gl, GlMesh mesh) : base(1024)
    {
        this.gl = gl;
        this.mesh = mesh;
        arrays = gl.GenVertexArray();
        colours = gl.GenBuffer();
        indices = gl.GenBuffer();
    }

    /// <summary>Another mesh needs another copy.</summary>
    public bool Fits(GlMesh other) => ReferenceEquals(mesh, other);

    public unsafe void Update(Skin skin)
    {
        gl.BindVertexArray(arrays);
        // Writes the mesh's pointers into the array bound above; the colour attribute is then
        // replaced or switched off below.
        mesh.Describe();
        ownColours = skin.Colours is not null;
        ownIndices = skin.Indices is not null;
        if (ownColours)
        {
            gl.BindBuffer(BufferTargetARB.ArrayBuffer, colours);
            gl.BufferData<byte>(BufferTargetARB.ArrayBuffer, MemoryMarshal.AsBytes<Color32>(skin.Colours), BufferUsageARB.DynamicDraw);
            gl.EnableVertexAttribArray(2);
            gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, 4, null);
        }
        else
        {
            gl.DisableVertexAttribArray(2);
        }

        if (!ownIndices)
            return;
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, skin.Indices, BufferUsageARB.DynamicDraw);
    }

    public unsafe void Draw(Mesh data, int subMesh)
    {
        gl.BindVertexArray(arrays);
        // Without own colours the shader reads zeros here, even where the mesh has colours.
        if (!ownColours)
            gl.VertexAttrib4(2, 0f, 0f, 0f, 0f);
        // Offset in bytes. With sub-meshes of 6 and 9 indices, sub-mesh 2 starts at (6 + 9) × 4 =
        // 60, so own indices must keep the mesh's count for each sub-mesh.
        nint from = 0;
        if (ownIndices)
            for (var i = 0; i < subMesh; i++)
                from += data.Indices[i].Length * sizeof(int);
        else
            mesh.BindIndices(subMesh);
        gl.DrawElements(PrimitiveType.Triangles, (uint)data.Indices[subMesh].Length, DrawElementsType.UnsignedInt, (void*)from);
    }

    /// <summary>
    /// The shared vertex buffers belong to the GlMesh and are left alone.
    /// </summary>
    protected override void Free()
    {
        gl.DeleteVertexArray(arrays);
        gl.DeleteBuffer(colours);
        gl.DeleteBuffer(indices);
    }
}

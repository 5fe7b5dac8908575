/*
 * Carries out render passes and picture copies with OpenGL, keeping copies of textures, meshes and
 * skins that are made on first use and updated when their version differs. Draw lets Begin choose
 * and clear the target, uploads the canvas vertices once and then runs the commands in order. The
 * first pass on the stage sets isStageBlank and isStageWindow for the passes that follow, and
 * Present resets both. Where scissor, masks or clears are changed directly, state.Forget follows,
 * and new code that does so has to keep to this.
 */
using System;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws with OpenGL 3.3.</summary>
public sealed class GlDevice : GraphicsDevice
{
    /// <summary>OpenGL clips depths from −1 to 1; ours run from 0 to 1.</summary>
    static readonly Matrix4x4 DepthToGl = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    readonly GL gl;
    readonly GlState state;
    readonly uint batchArrays;
    readonly uint batchBuffer;
    readonly uint quadIndices;
    /// <summary>
    /// Number of quads that quadIndices covers; it only grows.
    /// </summary>
    int quadCount;
    /// <summary>
    /// Framebuffer of the pass under way, which Ready binds again after it has updated a render
    /// texture.
    /// </summary>
    uint target;

    /// <summary>No camera has drawn on the stage since it was shown last.</summary>
    bool isStageBlank = true;

    /// <summary>What is drawn on the stage lies in the window itself.</summary>
    bool isStageWindow;

    /// <summary>Something may have written depths since they were cleared; until then there is nothing to test against.</summary>
    bool hasDepths;

    public GlDevice(GL gl)
    {
        this.gl = gl;
        state = new GlState(gl);
        batchArrays = gl.GenVertexArray();
        batchBuffer = gl.GenBuffer();
        quadIndices = gl.GenBuffer();
        DescribeBatch();
    }

    /// <summary>
    /// Lets cameras draw the stage straight into a window that it fills, which spares a copy. Its picture is gone when the window has shown it.
    /// </summary>
    internal bool MayDrawStraight { get; set; }

    internal override void Draw(in RenderPass pass, ReadOnlySpan<CanvasVertex> vertices, ReadOnlySpan<DrawCommand> commands)
    {
        Begin(pass);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, batchBuffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, MemoryMarshal.AsBytes(vertices), BufferUsageARB.StreamDraw);
        // Four vertices make a quad. Growing to at least twice the old count keeps rebuilds rare:
        // 5000 quads at first give 5000, and 5001 later give 10000.
        if (quadCount < vertices.Length / 4)
            DescribeQuads(Math.Max(vertices.Length / 4, Math.Max(quadCount * 2, 4096)));
        // Vectors are rows here, so the conversion goes on the right. It turns z into 2z − w: with
        // w = 1, depth 0 becomes −1 and 1 stays 1.
        var viewProjection = pass.ViewProjection * DepthToGl;
        foreach (ref readonly var command in commands)
            if (command.ClearsDepth)
                ClearDepth();
            else
                Run(command, viewProjection);
    }

    internal override void Copy(RenderTexture from, RenderTexture to)
    {
        // Both are looked up before anything is bound, because Ready may bind a framebuffer
        // itself.
        var (source, copy) = (FrameBuffer(from), FrameBuffer(to));
        // A blit keeps to the scissor rectangle, so a leftover one would cut the picture.
        gl.Disable(EnableCap.ScissorTest);
        gl.ColorMask(true, true, true, true);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, source);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, copy);
        gl.BlitFramebuffer(0, 0, from.Width, from.Height, 0, 0, to.Width, to.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, copy);
        // Only alpha may be written now, so this clear makes the copy opaque and leaves its
        // colours alone.
        gl.ColorMask(false, false, false, true);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        state.Forget();
    }

    internal override void Erase(RenderTexture target, Rect pixels)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, FrameBuffer(target));
        gl.ColorMask(true, true, true, true);
        // The scissor rectangle confines the clear to these pixels; fractions are cut off by the
        // casts. Depths are left as they are.
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor((int)pixels.X, (int)pixels.Y, (uint)pixels.Width, (uint)pixels.Height);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        state.Forget();
    }

    internal override void Read(Texture texture, Span<Color32> into)
    {
        if (into.Length < texture.Width * texture.Height)
            throw new ArgumentException($"'{texture.Name}' has {texture.Width * texture.Height} pixels, but there is room for {into.Length}.");
        if (texture is not RenderTexture drawn)
        {
            Ready(texture).Read(into);
            return;
        }

        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, FrameBuffer(drawn));
        // A pixel takes four bytes, so rows aligned to 4 have no padding and fill the span without
        // gaps.
        gl.PixelStore(PixelStoreParameter.PackAlignment, 4);
        gl.ReadPixels(0, 0, (uint)texture.Width, (uint)texture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, into);
    }

    /// <summary>Puts the stage into its place in the window, with black around it. False if there is nothing new to show.</summary>
    internal bool Present(Vector2 window)
    {
        // Both flags are reset before any return, so that the next pass on the stage begins a new
        // picture. A stage drawn straight into the window needs no blit, but still counts as
        // something to show.
        var (isBlank, isThere) = (isStageBlank, isStageWindow);
        (isStageBlank, isStageWindow) = (true, false);
        if (isBlank || isThere)
            return isThere;
        var place = Screen.PlaceInWindow;
        gl.Disable(EnableCap.ScissorTest);
        gl.ColorMask(true, true, true, true);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, Ready(Screen.Stage).FrameBuffer);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        // The clear is needed only where the stage leaves part of the window uncovered. It has to
        // come before the blit, which would otherwise be wiped out.
        if (place.Width < window.X || place.Height < window.Y)
        {
            gl.ClearColor(0, 0, 0, 1);
            gl.Clear(ClearBufferMask.ColorBufferBit);
        }

        gl.BlitFramebuffer(0, 0, Screen.Width, Screen.Height, (int)place.X, (int)place.Y, (int)place.Right, (int)place.Top,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        state.Forget();
        return true;
    }

    /// <summary>
    /// Framebuffer 0 is the window. Going through here, and not straight to Ready, lets passes,
    /// copies and reads find the stage wherever it is drawn at present.
    /// </summary>
    uint FrameBuffer(RenderTexture texture) => isStageWindow && ReferenceEquals(texture, Screen.Stage) ? 0 : Ready(texture).FrameBuffer;

    void Begin(in RenderPass pass)
    {
        var clear = pass.Clear;
        // The first pass on a blank stage clears colour whatever it asks for, as the old picture
        // must not show through. Where the stage lies is settled here too, before FrameBuffer
        // below reads the flag, and holds until Present.
        if (isStageBlank && ReferenceEquals(pass.Target, Screen.Stage))
            (isStageBlank, isStageWindow, clear) = (false, MayDrawStraight && Screen.FillsWindow, ClearMode.Colour);
        target = FrameBuffer(pass.Target);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        gl.Viewport(0, 0, (uint)pass.Target.Width, (uint)pass.Target.Height);
        // Without a clear, depths of earlier passes may remain, so they have to be assumed. Each
        // other mode clears them below.
        hasDepths = clear == ClearMode.Nothing;
        if (clear == ClearMode.Nothing)
            return;
        // OpenGL clears only inside the scissor rectangle and only what the masks let through, so
        // both are opened first.
        gl.Disable(EnableCap.ScissorTest);
        gl.DepthMask(true);
        gl.ColorMask(true, true, true, true);
        var colour = pass.Background;
        gl.ClearColor(colour.R, colour.G, colour.B, colour.A);
        gl.Clear(ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit
            | (clear == ClearMode.Colour ? ClearBufferMask.ColorBufferBit : 0));
        state.Forget();
    }

    void ClearDepth()
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.DepthMask(true);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        hasDepths = false;
        state.Forget();
    }

    unsafe void Run(in DrawCommand command, in Matrix4x4 viewProjection)
    {
        var material = command.Material!;
        var passes = material.Shader.Passes;
        for (var i = 0; i < passes.Length; i++)
        {
            var pass = passes[i];
            // A pass is skipped if the command asks for another one, or if its program could not
            // be built.
            if (command.State.OnlyPass is { } only && only != i || Program(material, pass, command.Skin is not null) is not { } program)
                continue;
            program.Use(viewProjection);
            if (command.Skin is { } bones)
                program.Place(bones);
            else
                program.Place(command.Matrix);
            // Textures are made ready before the state is set, since Ready may bind the
            // framebuffer again and make state forget.
            Fill(program, command);
            // A negative determinant means that the matrix mirrors the mesh, which turns the
            // winding of its triangles round; a scale of (−1, 1, 1) gives −1. Batched vertices
            // count as not mirrored.
            state.Set(pass, command.State, command.Mesh is not null && command.Matrix.GetDeterminant() < 0, hasDepths);
            // Raised only after Set, so the first pass that writes depths after a clear is still
            // told that there are none. Canvas commands don't raise it.
            hasDepths |= pass.DepthWrite && !command.State.IsCanvas;
            if (command.Mesh is { } mesh)
            {
                // The mesh is made ready first, because the skin's copy is checked against the
                // mesh's copy.
                if (command.Skin is { } skin)
                    Ready(skin, Ready(mesh)).Draw(mesh, command.First);
                else
                    Ready(mesh).Draw(mesh, command.First);
                continue;
            }

            gl.BindVertexArray(batchArrays);
            // First and Count are in vertices, four to a quad, while the index list has six. First
            // 8 and Count 12 give index 12 and 18 indices; the pointer argument is then a byte
            // offset into the index buffer, here 48.
            var (first, count) = (command.First / 4 * 6, command.Count / 4 * 6);
            gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)));
        }
    }

    /// <summary>Renderer's block, then sprite, material, the shader's defaults, globals.</summary>
    void Fill(GlProgram program, in DrawCommand command)
    {
        var material = command.Material!;
        var uniforms = program.Uniforms;
        for (var i = 0; i < uniforms.Length; i++)
        {
            var id = uniforms[i].Id;
            Vector4 value = default;
            var texture = id == Shaders.MainTexture ? command.Texture : null;
            // A block that knows the id wins even over the sprite's texture. Otherwise a sprite's
            // texture ends the search, and without one the material, the defaults and the globals
            // are asked in turn.
            if (command.Block is { } block && block.TryGet(id, out value, out var own))
                texture = own;
            else if (texture is null && !material.Values.TryGet(id, out value, out texture)
                && !material.Shader.Defaults.TryGet(id, out value, out texture))
                Shader.Globals.TryGet(id, out value, out texture);
            // A unit below 0 marks a plain value; the others are texture slots, which get white
            // when no texture was found.
            if (uniforms[i].Unit < 0)
                program.Set(i, value);
            else
                Bind(uniforms[i].Unit, texture ?? Texture.White);
        }
    }

    void Bind(int unit, Texture texture) => Ready(texture).Bind(unit, texture);

    /// <summary>Null for what can't be compiled, which draws nothing and is told once.</summary>
    GlProgram? Program(Material material, ShaderPass pass, bool skinned)
    {
        // Keywords and skinning each lead to a different program for the same pass, so both belong
        // to the key.
        var key = (material.KeywordText, skinned);
        if (pass.Programs.TryGetValue(key, out var known))
            return (GlProgram?)known;
        GlProgram? program = null;
        try
        {
            program = new GlProgram(gl, material.Shader.Name, pass, material.KeywordText, skinned);
        }
        catch (InvalidOperationException e)
        {
            Log.Error(e.Message);
        }

        // A failure is stored as null too, so that later draws neither compile nor log again.
        pass.Programs.Add(key, program);
        return program;
    }

    GlTexture Ready(Texture texture)
    {
        var copy = (GlTexture?)texture.Copy;
        if (copy is null)
            texture.Copy = copy = new GlTexture(gl, texture);
        else if (texture.CopiedVersion == texture.Version)
            return copy;
        // A new copy gets here as well, as it has no content yet; only an existing one of the same
        // version returns early.
        copy.Update(texture);
        texture.DeviceHasPixels();
        // Updating a texture that has a framebuffer may leave that one bound, and later draws
        // would land in it. Begin binds its own target after this, so an older target does no harm
        // there.
        if (copy.FrameBuffer != 0)
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
            state.Forget();
        }

        return copy;
    }

    GlMesh Ready(Mesh mesh)
    {
        var copy = (GlMesh?)mesh.Copy;
        if (copy is null)
            mesh.Copy = copy = new GlMesh(gl, mesh);
        else if (mesh.CopiedVersion == mesh.Version)
            return copy;
        // Reached by new and outdated copies alike; the version is noted only after the update has
        // gone through.
        copy.Update(mesh);
        mesh.CopiedVersion = mesh.Version;
        return copy;
    }

    GlSkin Ready(Skin skin, GlMesh mesh)
    {
        var copy = (GlSkin?)skin.Copy;
        // A copy that doesn't fit the mesh is disposed of and made anew, even if the skin's
        // version is unchanged.
        if (copy is null || !copy.Fits(mesh))
        {
            copy?.Dispose();
            skin.Copy = copy = new GlSkin(gl, mesh);
        }
        else if (skin.CopiedVersion == skin.Version)
        {
            return copy;
        }

        copy.Update(skin);
        skin.CopiedVersion = skin.Version;
        return copy;
    }

    unsafe void DescribeBatch()
    {
        gl.BindVertexArray(batchArrays);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, batchBuffer);
        // These offsets have to match the layout of CanvasVertex: three floats at 0, two floats at
        // 12 and four bytes at 20. The bytes are normalised, so 255 reaches the shader as 1. The
        // vertex array remembers all this, and Draw only refills the buffer.
        var stride = (uint)sizeof(CanvasVertex);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, stride, (void*)0);
        gl.EnableVertexAttribArray(1);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, stride, (void*)12);
        gl.EnableVertexAttribArray(2);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)20);
    }

    /// <summary>All quads share one list of indices: two triangles each.</summary>
    void DescribeQuads(int count)
    {
        quadCount = count;
        var indices = new uint[count * 6];
        // The six corners of a quad are 0, 1, 2 and 2, 3, 0, so quad 1 gets 4, 5, 6, 6, 7, 4.
        for (var quad = 0; quad < count; quad++)
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (uint)(quad * 4 + (i < 3 ? i : (i - 1) % 4));
        // The vertex array has to be bound first, because it is what remembers the index buffer.
        gl.BindVertexArray(batchArrays);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, quadIndices);
        gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }
}

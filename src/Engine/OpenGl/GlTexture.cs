/*
 * Holds a texture's pixels on the card and, for a RenderTexture, a frame buffer with optional
 * depth and stencil. The constructor only reserves names; Update creates the storage and must run
 * before the texture is used. While the size stays the same, later updates send just the changed
 * rows. Bind serves drawing on a chosen unit, whereas Update and Read work on unit 15.
 */
using System;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A texture on the card, with its frame buffer when it is drawn into.</summary>
sealed class GlTexture : NativeData
{
    readonly GL gl;
    readonly uint handle;
    readonly uint depthBuffer;
    bool smooth;
    bool repeats;
    int width;
    int height;

    /// <summary>
    /// The width is widened to long first, so that the product can't overflow an int.
    /// </summary>
    public GlTexture(GL gl, Texture texture) : base((long)texture.Width * texture.Height * texture.PixelSize)
    {
        this.gl = gl;
        handle = gl.GenTexture();
        if (texture is not RenderTexture target)
            return;
        FrameBuffer = gl.GenFramebuffer();
        depthBuffer = target.DepthBits > 0 ? gl.GenRenderbuffer() : 0;
    }

    /// <summary>0 for a texture that is only read.</summary>
    public uint FrameBuffer { get; }

    public void Bind(int unit, Texture texture)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, handle);
        // Filter and wrapping are stored in the texture that is bound, so this follows the binding
        // and runs only after a change.
        if (smooth != texture.Smooth || repeats != texture.Repeats)
            SetSampling(texture);
    }

    /// <summary>Takes over pixels that have changed, or all of them where the size has.</summary>
    public unsafe void Update(Texture texture)
    {
        // Unit 15 serves as a workplace, so that textures bound to lower units stay in place.
        gl.ActiveTexture(TextureUnit.Texture15);
        gl.BindTexture(TextureTarget.Texture2D, handle);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
        var bytes = texture.StoredBytes;
        var isShape = texture.PixelSize == 1;
        var format = isShape ? PixelFormat.Red : PixelFormat.Rgba;
        fixed (byte* start = bytes)
        {
            // Width and height start at 0, which sends a first update with a real size on to the
            // allocation below.
            if (width == texture.Width && height == texture.Height && !bytes.IsEmpty)
            {
                // The end is exclusive: rows 2 to 5 send three rows. At width 256 and 4 bytes a
                // pixel, the data start at 2 × 256 × 4 = 2048.
                var (from, to) = texture.ChangedRows;
                gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, from, (uint)width, (uint)(to - from),
                    format, PixelType.UnsignedByte, start + from * width * texture.PixelSize);
                return;
            }

            (width, height) = (texture.Width, texture.Height);
            // A null pointer reserves storage with undefined contents; Attach clears it where the
            // texture is a render target.
            gl.TexImage2D(TextureTarget.Texture2D, 0, isShape ? InternalFormat.R8 : InternalFormat.Rgba8, (uint)width, (uint)height, 0,
                format, PixelType.UnsignedByte, bytes.IsEmpty ? null : start);
        }

        if (isShape)
            ReadAsAlpha();
        // Called even when both flags are false, which Bind would take for unchanged. GL's default
        // filter expects mipmaps, and only level 0 is supplied here.
        SetSampling(texture);
        if (FrameBuffer != 0)
            Attach();
    }

    /// <summary>
    /// Pixels come as four bytes whatever the stored format, so the span must hold width × height
    /// entries.
    /// </summary>
    public unsafe void Read(Span<Color32> into)
    {
        gl.ActiveTexture(TextureUnit.Texture15);
        gl.BindTexture(TextureTarget.Texture2D, handle);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 4);
        fixed (Color32* start = into)
            gl.GetTexImage(TextureTarget.Texture2D, 0, PixelFormat.Rgba, PixelType.UnsignedByte, start);
    }

    protected override void Free()
    {
        gl.DeleteTexture(handle);
        if (FrameBuffer != 0)
            gl.DeleteFramebuffer(FrameBuffer);
        if (depthBuffer != 0)
            gl.DeleteRenderbuffer(depthBuffer);
    }

    /// <summary>Shaders see white of this alpha.</summary>
    void ReadAsAlpha()
    {
        // The single stored channel moves to alpha: a byte of 128 reads as (1, 1, 1, 0.5).
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleR, (int)GLEnum.One);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleG, (int)GLEnum.One);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleB, (int)GLEnum.One);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleA, (int)GLEnum.Red);
    }

    void SetSampling(Texture texture)
    {
        (smooth, repeats) = (texture.Smooth, texture.Repeats);
        var filter = (int)(smooth ? GLEnum.Linear : GLEnum.Nearest);
        var wrap = (int)(repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
    }

    /// <summary>
    /// Runs whenever storage is created anew, so that the depth buffer gets the same size as the
    /// colours. It leaves this frame buffer bound, and changes the scissor test and colour mask
    /// behind GlState's back, which calls for Forget afterwards.
    /// </summary>
    void Attach()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, FrameBuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, handle, 0);
        if (depthBuffer != 0)
        {
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, depthBuffer);
            // Any DepthBits above 0 gives 24 bits of depth and 8 of stencil.
            gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)width, (uint)height);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment,
                RenderbufferTarget.Renderbuffer, depthBuffer);
        }

        // Clearing obeys the scissor test and the colour mask, so both are lifted first; otherwise
        // parts of the undefined contents could remain.
        gl.Disable(EnableCap.ScissorTest);
        gl.ColorMask(true, true, true, true);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }
}

using System;

namespace Engine;

/// <summary>Takes draw lists. Without a window it is a <see cref="RecordingDevice"/>.</summary>
public abstract class GraphicsDevice
{
    public static GraphicsDevice Current { get; set; } = new RecordingDevice();

    internal abstract void Draw(in RenderPass pass, ReadOnlySpan<CanvasVertex> vertices, ReadOnlySpan<DrawCommand> commands);

    /// <summary>Copies all of one target onto all of another, opaque.</summary>
    internal abstract void Copy(RenderTexture from, RenderTexture to);

    /// <summary>Makes a rectangle of pixels, from the lower left, transparent black.</summary>
    internal abstract void Erase(RenderTexture target, Rect pixels);

    internal abstract void Read(Texture texture, Span<Color32> into);
}

using System;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>Takes draw lists. Without a window it is a <see cref="RecordingDevice"/>.</summary>
public abstract class GraphicsDevice
{
    static readonly ConcurrentQueue<IDisposable> Discarded = new();

    public static GraphicsDevice Current { get; set; } = new RecordingDevice();

    /// <summary>Frees a device's copy on the main thread, at the end of the frame.</summary>
    internal static void Discard(IDisposable copy) => Discarded.Enqueue(copy);

    internal static void FreeDiscarded()
    {
        while (Discarded.TryDequeue(out var copy))
            copy.Dispose();
    }

    internal abstract void Draw(in RenderPass pass, ReadOnlySpan<CanvasVertex> vertices, ReadOnlySpan<DrawCommand> commands);

    /// <summary>Copies all of one target onto all of another, opaque.</summary>
    internal abstract void Copy(RenderTexture from, RenderTexture to);

    /// <summary>Makes a rectangle of pixels, from the lower left, transparent black.</summary>
    internal abstract void Erase(RenderTexture target, Rect pixels);

    internal abstract void Read(RenderTexture target, Span<Color32> into);
}

using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Stands in for a graphics card where there is no window, and remembers what it was told to draw in the last frame.</summary>
public sealed class RecordingDevice : GraphicsDevice
{
    int frame;

    /// <summary>Draw calls of the last frame, each as "texture ×triangles" or "mesh:sub-mesh".</summary>
    public List<string> Calls { get; } = [];

    /// <summary>Off, nothing is written down and nothing allocated.</summary>
    public bool Records { get; set; } = true;

    public int CallCount { get; private set; }

    internal override void Draw(in RenderPass pass, ReadOnlySpan<CanvasVertex> vertices, ReadOnlySpan<DrawCommand> commands)
    {
        if (frame != Clock.Frame)
        {
            Calls.Clear();
            CallCount = 0;
        }

        frame = Clock.Frame;
        CallCount += commands.Length;
        if (!Records)
            return;
        foreach (var command in commands)
            Calls.Add(command.ClearsDepth ? "clear depth"
                : command.Mesh is { } mesh ? $"{mesh.Name}:{command.First}"
                : $"{command.Texture!.Name} ×{command.Count / 2}");
    }

    internal override void Copy(RenderTexture from, RenderTexture to)
    {
    }

    internal override void Erase(RenderTexture target, Rect pixels)
    {
    }

    internal override void Read(Texture texture, Span<Color32> into) => into.Clear();
}

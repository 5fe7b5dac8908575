using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What the whole game draws with: names of material values, and pictures that are put together at run time.</summary>
public sealed class GraphicsManager : Singleton<GraphicsManager>
{
    /// <summary>A tint that leaves colours as they are.</summary>
    static readonly Color NoTint = new(0.5f, 0.5f, 0.5f, 0.5f);

    static readonly Rect WholePicture = new(0, 0, 1, 1);

    public PropertyIDList PropertyID { get; } = new();

    /// <summary>The picture belongs to the caller, who gives it back with <see cref="ReleaseRenderTexture"/>.</summary>
    public bool CreateRenderTexture(string name, int width, int height, out RenderTexture renderTexture) =>
        CreateRenderTexture(name, width, height, 0, out renderTexture);

    /// <inheritdoc cref="CreateRenderTexture(string, int, int, out RenderTexture)"/>
    public bool CreateRenderTexture(string name, int width, int height, int depth, out RenderTexture renderTexture)
    {
        renderTexture = RenderTexture.Create(name, width, height, depth);
        return true;
    }

    public void ReleaseRenderTexture(RenderTexture? target) => EngineObject.Destroy(target);

    public void ClearRenderTexture(RenderTexture? target)
    {
        if (target != null)
            Draw.Erase(target!, new Rect(0, 0, target!.Width, target.Height));
    }

    /// <param name="parts">In shares of the picture, from its upper left corner.</param>
    public void EraseRenderTexture(RenderTexture? target, IReadOnlyList<Rect>? parts)
    {
        if (target == null || parts is null)
            return;
        foreach (var part in parts)
            Draw.Erase(target!, InPixels(part, target!));
    }

    /// <param name="place">In pixels, from the upper left corner.</param>
    public void DrawRenderTexture(RenderTexture target, Rect place, Texture texture, Material? material = null) =>
        Draw.Texture(target, place, texture, WholePicture, material, NoTint);

    /// <summary>Spreads a texture over a place, and draws of it only what lies within the given parts.</summary>
    /// <param name="parts">In shares of the target, from its upper left corner.</param>
    public void DrawRenderTexture(RenderTexture target, Rect place, IReadOnlyList<Rect>? parts, Texture texture, Material? material)
    {
        if (parts is null)
        {
            DrawRenderTexture(target, place, texture, material);
            return;
        }

        foreach (var part in parts)
        {
            var pixels = InPixels(part, target);
            var size = pixels.Size / place.Size;
            var corner = (pixels.Min - place.Min) / place.Size;
            Draw.Texture(target, pixels, texture, new Rect(corner.X, 1 - corner.Y - size.Y, size.X, size.Y), material, NoTint);
        }
    }

    static Rect InPixels(Rect part, Texture target)
    {
        var size = new Vector2(target.Width, target.Height);
        return Rect.Between(part.Min * size, part.Max * size);
    }
}

using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Packs small textures into one while the game runs. Users of the same texture share its place.</summary>
public sealed class DynamicAtlas(string name, int width, int height)
{
    const int StepX = 256;
    const int StepY = 128;

    static readonly Material Copy = new(Shaders.Copy);

    readonly List<MappingData> mappingInfos = [];

    public RenderTexture RenderTexture { get; } = RenderTexture.Create(name, width, height);

    /// <summary>Draws the texture, unless it is there at that size. Null without a texture or without room. Each answer is to be given back.</summary>
    public MappingData? DrawTexAutoMapping(Texture? tex, int texWidth, int texHeight)
    {
        if (tex == null)
            return null;
        var shared = mappingInfos.Find(info => info.TexName == tex.Name && info.Rect.Size == new Vector2(texWidth, texHeight));
        if (shared is not null)
        {
            shared.Users++;
            return shared;
        }

        if (SearchDrawPosition(texWidth, texHeight) is not { } rect)
            return null;
        Draw.Texture(RenderTexture, rect, tex, new Rect(0, 0, 1, 1), Copy, Color.White);
        var mapping = new MappingData(
            tex.Name, rect, new Vector2(rect.X / width, 1 - rect.Y / height), new Vector2(rect.Width / width, rect.Height / height));
        mappingInfos.Add(mapping);
        return mapping;
    }

    /// <summary>The last user's return clears the place.</summary>
    public void RemoveMapping(MappingData mapping)
    {
        if (!mappingInfos.Contains(mapping) || --mapping.Users > 0)
            return;
        Draw.Erase(RenderTexture, [mapping.Rect]);
        mappingInfos.Remove(mapping);
    }

    public void Cleanup()
    {
        mappingInfos.Clear();
        EngineObject.Destroy(RenderTexture);
    }

    /// <summary>The first free place on the grid, row by row from the upper left.</summary>
    Rect? SearchDrawPosition(int texWidth, int texHeight)
    {
        for (var y = 0; y + texHeight <= height; y += StepY)
            for (var x = 0; x + texWidth <= width; x += StepX)
                if (new Rect(x, y, texWidth, texHeight) is var place && !mappingInfos.Exists(info => info.Rect.Overlaps(place)))
                    return place;
        return null;
    }

    /// <param name="Rect">In pixels, y down from the upper edge.</param>
    /// <param name="Uv">Of the upper left corner, v up from the lower edge.</param>
    /// <param name="Size">As a share of the atlas.</param>
    public sealed record MappingData(string TexName, Rect Rect, Vector2 Uv, Vector2 Size)
    {
        internal int Users { get; set; } = 1;
    }
}

using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pictures as sprites of the field, each made once.</summary>
static class PaperSprites
{
    /// <summary>Units of the stage that a tile of the field takes.</summary>
    public const float Tile = 52;

    static readonly Dictionary<string, Sprite> Made = [];

    public static Sprite Get(Picture picture)
    {
        if (!Made.TryGetValue(picture.Name, out var sprite))
            Made[picture.Name] = sprite = SpriteBook.Single(picture, Tile);
        return sprite;
    }
}

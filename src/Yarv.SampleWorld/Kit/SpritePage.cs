using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A texture that fills with pictures in shelves, from below.</summary>
sealed class SpritePage(Texture texture)
{
    readonly List<(int Y, int Height, int Used)> shelves = [];
    int top;

    public Texture Texture => texture;

    /// <summary>Takes away what is still empty above and beside the pictures; nothing can be placed then.</summary>
    public void Close() => texture.Crop(shelves.Max(shelf => shelf.Used), top);

    public bool TryPlace(int width, int height, out (int X, int Y) place)
    {
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
            if (shelves[i].Height >= height && shelves[i].Height <= height * 5 / 4 + 4 && shelves[i].Used + width <= texture.Width
                && (best < 0 || shelves[i].Height < shelves[best].Height))
                best = i;
        place = default;
        if (best < 0)
        {
            if (top + height > texture.Height)
                return false;
            best = shelves.Count;
            shelves.Add((top, height, 0));
            top += height;
        }

        var shelf = shelves[best];
        place = (shelf.Used, shelf.Y);
        shelves[best] = shelf with { Used = shelf.Used + width };
        return true;
    }
}

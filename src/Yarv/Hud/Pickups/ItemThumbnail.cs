using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The small picture of an item as a sprite one unit wide, with all that has to be given back for it.</summary>
sealed class ItemThumbnail
{
    AssetRef<Texture>? texture;
    Sprite? sprite;
    int load;

    /// <param name="onLoaded">Not called for what has no picture, or has been released by then.</param>
    public void Load(ItemThumbnailPool pool, int id, ItemCategory category, Action<Sprite> onLoaded)
    {
        Release();
        var asked = ++load;
        pool.Load(id, category, arrived =>
        {
            if (arrived is null || asked != load)
            {
                arrived?.Release();
                return;
            }

            texture = arrived;
            var picture = arrived.Asset;
            sprite = new Sprite(picture.Name, picture, new Rect(0, 0, picture.Width, picture.Height), new Vector2(0.5f), picture.Width);
            onLoaded(sprite);
        });
    }

    public void Release()
    {
        load++;
        EngineObject.Destroy(sprite);
        sprite = null;
        texture?.Release();
        texture = null;
    }
}

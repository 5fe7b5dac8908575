/*
 * Stores a sprite as its rectangle, pivot, scale and border, then its texture by reference; Read
 * has to take the values in the order in which Write put them.
 */
using System;
using System.Numerics;

namespace Engine;

sealed class SpriteCodec : AssetCodec<Sprite>
{
    protected override void Write(Sprite asset, StoreWriter to)
    {
        to.Write(asset.Pixels);
        to.Write(asset.Pivot);
        to.Write(asset.PixelsPerUnit);
        to.Write(asset.Border);
        to.WriteReference(asset.Texture);
    }

    protected override Func<Sprite> Read(StoreReader from)
    {
        var (pixels, pivot) = (from.Read<Rect>(), from.Read<Vector2>());
        var (pixelsPerUnit, border) = (from.Read<float>(), from.Read<Vector4>());
        // The reference is looked up only when this function runs, and a null one gives the white
        // pixel.
        return () => new Sprite("", from.ReadReference<Texture>() ?? Texture.White, pixels, pivot, pixelsPerUnit, border);
    }
}

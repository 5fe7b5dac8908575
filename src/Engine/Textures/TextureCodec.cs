using System;

namespace Engine;

sealed class TextureCodec : AssetCodec<Texture>
{
    protected override void Write(Texture asset, StoreWriter to)
    {
        to.WriteCount(asset.Width);
        to.WriteCount(asset.Height);
        to.Write(asset.Smooth);
        to.Write(asset.Repeats);
        to.WriteSpan<Color32>(asset.Pixels);
    }

    protected override Func<Texture> Read(StoreReader from)
    {
        var (width, height) = (from.ReadCount(), from.ReadCount());
        var (smooth, repeats) = (from.Read<bool>(), from.Read<bool>());
        if ((long)width * height > Texture.MostPixels)
            throw StoreReader.Damaged();
        var pixels = from.ReadBytes(width * height * 4);
        return () => new Texture(width, height, pixels) { Smooth = smooth, Repeats = repeats };
    }
}

using System;
using System.Runtime.InteropServices;
using K4os.Compression.LZ4;

namespace Engine;

/// <summary>Pictures stay packed until the device wants them, as many are never drawn.</summary>
sealed class TextureCodec : AssetCodec<Texture>
{
    /// <summary>Pixels of a picture that is unpacked within the frame that first draws it. The worker unpacks larger ones.</summary>
    const int MostPacked = 1 << 19;

    protected override void Write(Texture asset, StoreWriter to)
    {
        to.WriteCount(asset.Width);
        to.WriteCount(asset.Height);
        to.Write(asset.Smooth);
        to.Write(asset.Repeats);
        to.WriteBytes(Pack(asset.Pixels));
    }

    protected override Func<Texture> Read(StoreReader from)
    {
        var (width, height) = (from.ReadCount(), from.ReadCount());
        var (smooth, repeats) = (from.Read<bool>(), from.Read<bool>());
        if ((long)width * height > Texture.MostPixels)
            throw StoreReader.Damaged();
        var packed = from.ReadBytes();
        ReadOnlyMemory<byte> filed = default;
        if (width * height > MostPacked)
            (filed, packed) = (LooseBytes.Unpack(packed, width * height * 4), default);
        else
            packed = packed.ToArray();      // or the rest of the file would stay with it
        return () => new Texture(width, height, packed, filed) { Smooth = smooth, Repeats = repeats };
    }

    static byte[] Pack(Span<Color32> pixels)
    {
        var bytes = MemoryMarshal.AsBytes(pixels);
        var packed = new byte[LZ4Codec.MaximumOutputSize(bytes.Length)];
        return packed[..LZ4Codec.Encode(bytes, packed, LZ4Level.L03_HC)];
    }
}

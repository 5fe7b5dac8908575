using System;
using System.Collections.Generic;
using System.IO;

namespace Engine;

/// <summary>A film as it lies on the disk: how many pictures it has each second, the pictures as JPEG, PNG or WebP, and its sound as Ogg Vorbis.</summary>
public sealed record MovieFile(float Rate, IReadOnlyList<ReadOnlyMemory<byte>> Pictures, ReadOnlyMemory<byte> Sound)
{
    const int Mark = 0x45564F4D;        // "MOVE"

    public void Write(Stream stream)
    {
        using var file = new BinaryWriter(stream);
        file.Write(Mark);
        file.Write(Rate);
        file.Write(Pictures.Count);
        foreach (var picture in Pictures)
        {
            file.Write(picture.Length);
            file.Write(picture.Span);
        }

        file.Write(Sound.Span);
    }

    /// <summary>Damaged data end in an <see cref="InvalidDataException"/>.</summary>
    public static MovieFile Read(byte[] data)
    {
        var at = 0;
        if (Number() != Mark)
            throw new InvalidDataException("This is no movie.");
        var rate = BitConverter.Int32BitsToSingle(Number());
        var pictures = new List<ReadOnlyMemory<byte>>();
        for (var left = Number(); left > 0; left--)
            pictures.Add(Next(Number()));
        if (!(rate is > 0 and <= 60) || pictures.Count == 0)
            throw new InvalidDataException("The movie has no pictures, or no sensible rate.");
        return new MovieFile(rate, pictures, data.AsMemory(at));

        int Number() => BitConverter.ToInt32(Next(sizeof(int)).Span);

        ReadOnlyMemory<byte> Next(int length)
        {
            if (length < 0 || length > data.Length - at)
                throw new InvalidDataException("The movie ends in the middle.");
            at += length;
            return data.AsMemory(at - length, length);
        }
    }
}

using System;
using System.IO;
using System.Security.Cryptography;

namespace Yarv.Asset;

/// <summary>Names the content of a file: the first half of its SHA-256, in 32 lower-case digits.</summary>
public static class ContentHash
{
    const int Size = 16;

    public static string Of(ReadOnlySpan<byte> content) => Text(SHA256.HashData(content));

    public static string Of(Stream content) => Text(SHA256.HashData(content));

    internal static string Text(byte[] sha256) => Convert.ToHexStringLower(sha256.AsSpan(0, Size));
}

using System;
using System.Net;
using System.Security.Cryptography;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// What a client must bring back to show that it gets mail at its address. The server works it out again instead of remembering it.
/// </summary>
static class Cookie
{
    public const int Length = 16;

    public static byte[] Create(ReadOnlySpan<byte> key, SocketAddress address, ReadOnlySpan<byte> hello) =>
        HMACSHA256.HashData(key, [.. address.Buffer.Span[..address.Size], .. hello])[..Length];
}

using System;
using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>How each end introduces itself: the time in whole seconds, then random bytes other than zero.</summary>
static class Hello
{
    public const int Length = 32;
    const int TimestampLength = 4;

    static readonly RandomNumberGenerator Rng = RandomNumberGenerator.Create();

    public static byte[] Create(TimeProvider clock)
    {
        var hello = new byte[Length];
        BinaryPrimitives.WriteUInt32BigEndian(hello, (uint)clock.GetUtcNow().ToUnixTimeSeconds());
        Rng.GetNonZeroBytes(hello.AsSpan(TimestampLength));
        return hello;
    }
}

using System;
using System.Security.Cryptography;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>The secret that the client makes up and only the owner of the server's certificate can read.</summary>
static class Secret
{
    public const int Length = 48;
    const int VersionLength = 2;

    static readonly RandomNumberGenerator Rng = RandomNumberGenerator.Create();

    public static byte[] Create()
    {
        var secret = new byte[Length];
        secret[1] = 1;
        Rng.GetNonZeroBytes(secret.AsSpan(VersionLength));
        return secret;
    }
}

using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// The server's certificate on its way to the client, which may take several datagrams. The first one holds the cookie, the length of
/// the certificate in 3 bytes and its first bytes.
/// </summary>
sealed class CertificateAssembly
{
    const int FragmentLength = 1024;
    const int LengthLength = 3;
    const int MaxLength = 1 << 16;

    readonly byte[] bytes;
    int received;

    CertificateAssembly(int length) => bytes = new byte[length];

    /// <summary>The whole certificate, or null while parts are missing.</summary>
    public byte[]? Certificate => received == bytes.Length ? bytes : null;

    /// <summary>Begins with what follows the cookie in the first datagram. Null when that can't be a certificate.</summary>
    public static CertificateAssembly? Begin(ReadOnlySpan<byte> record)
    {
        if (record.Length < LengthLength)
            return null;
        var length = (record[0] << 16) | (record[1] << 8) | record[2];
        if (length is 0 or > MaxLength)
            return null;
        var assembly = new CertificateAssembly(length);
        return assembly.TryAdd(0, record[LengthLength..]) ? assembly : null;
    }

    /// <summary>False for a fragment that isn't the next one or doesn't fit.</summary>
    public bool TryAdd(int index, ReadOnlySpan<byte> fragment)
    {
        if (received != index * FragmentLength || fragment.Length > bytes.Length - received)
            return false;
        fragment.CopyTo(bytes.AsSpan(received));
        received += fragment.Length;
        return true;
    }

    /// <summary>Writes the record of one fragment, and answers whether more follow.</summary>
    public static bool Write(ReadOnlySpan<byte> certificate, int index, ReadOnlySpan<byte> cookie, Span<byte> record, out int length)
    {
        length = 0;
        if (index == 0)
        {
            cookie.CopyTo(record);
            record[Cookie.Length] = (byte)(certificate.Length >> 16);
            record[Cookie.Length + 1] = (byte)(certificate.Length >> 8);
            record[Cookie.Length + 2] = (byte)certificate.Length;
            length = Cookie.Length + LengthLength;
        }
        var rest = certificate[(index * FragmentLength)..];
        var fragment = rest[..Math.Min(rest.Length, FragmentLength)];
        fragment.CopyTo(record[length..]);
        length += fragment.Length;
        return rest.Length > fragment.Length;
    }
}

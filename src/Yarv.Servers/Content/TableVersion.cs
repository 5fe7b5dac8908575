using System;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>The number under which clients keep all tables. It rises when the rows or the keys have changed since the last start.</summary>
[Model]
partial class TableVersion
{
    [Key(1)] public int Number { get; set; }
    [Key(2)] public byte[] Fingerprint { get; set; }

    public static int Open(string path, WorldData world, TableKeys keys)
    {
        var fingerprint = FingerprintOf(world, keys);
        var last = SafeFile.Read(path, bytes => Create(new TqMsgPackReader(bytes))) ?? new();
        if (last.Fingerprint is { } known && known.AsSpan().SequenceEqual(fingerprint))
            return last.Number;

        // Minutes go on rising when this file is lost, while clients still hold tables of the last number.
        var minutes = (int)(DateTimeOffset.UtcNow.ToUnixTimeSeconds() / 60);
        var next = new TableVersion { Number = Math.Max(last.Number + 1, minutes), Fingerprint = fingerprint };
        SafeFile.Write(path, next.Pack());
        return next.Number;
    }

    static byte[] FingerprintOf(WorldData world, TableKeys keys)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(SHA256.HashData(keys.Pack()));
        foreach (var (name, rows) in world.Tables.OrderBy(table => table.Key, StringComparer.Ordinal))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(name + "\n"));
            hash.AppendData(SHA256.HashData(rows));
        }

        return hash.GetHashAndReset();
    }
}

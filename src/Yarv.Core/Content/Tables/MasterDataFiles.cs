using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using Dravik;
using Engine;
using K4os.Compression.LZ4;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>
/// The tables as the server delivers them, one file for each: a signature of all the rest, the vector of the cipher, then the enciphered
/// length and LZ4 block of the rows.
/// </summary>
static class MasterDataFiles
{
    const string Folder = "AssetBundles/Master";
    const int SignatureSize = 256;
    const int VectorSize = 16;

    public static bool Exists(string name, int version) => Files.Exists(PathOf(name, version));

    /// <summary>Keeps a new file in place of the older ones of its table.</summary>
    public static void Store(VersionedMasterData master)
    {
        Delete(master.Name);
        Files.Write(PathOf(master.Name, master.Version), master.Data);
    }

    public static void Delete(string name, int version) => Files.Delete(PathOf(name, version));

    /// <summary>Deletes a table in all versions.</summary>
    public static void Delete(string name)
    {
        foreach (var file in Files.List(Folder, name + ".*"))
            Files.Delete(file);
    }

    public static void DeleteAll()
    {
        foreach (var file in Files.List(Folder))
            Files.Delete(file);
    }

    /// <summary>Those of the tables that have a file.</summary>
    public static List<string> Present(IEnumerable<string> names) =>
        [.. names.Distinct().Where(name => Files.List(Folder, name + ".*").Count > 0)];

    /// <summary>The plain rows. Fails for everything that the server hasn't written.</summary>
    public static byte[] Open(string name, int version)
    {
        ReadOnlySpan<byte> file = Files.Read(PathOf(name, version));
        if (file.Length < SignatureSize + VectorSize || !Cipher.Verify(file[SignatureSize..], file[..SignatureSize]))
            throw new CryptographicException("invalid singature: " + name);

        var content = file[SignatureSize..];
        var plain = Cipher.Decrypt(content[VectorSize..], content[..VectorSize]);
        var rows = new byte[BinaryPrimitives.ReadInt32LittleEndian(plain)];
        return LZ4Codec.Decode(plain.AsSpan(sizeof(int)), rows) == rows.Length
            ? rows
            : throw new InvalidDataException($"The table {name} has another length than it says.");
    }

    static string PathOf(string name, int version) => $"{Folder}/{name}.{version}";
}

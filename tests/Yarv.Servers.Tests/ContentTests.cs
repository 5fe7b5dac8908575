/*
 * Checks what the servers hand out as content: sealed tables, plain rows, bundles and web pages.
 * Apart from the first test, which seals bytes in memory, each test starts its own servers and
 * talks to them through a client. Open undoes the seal the way a client must, with the public key
 * and the cipher key. The tests that read sealed tables depend on it, so a change of the sealed
 * form has to be made there too.
 */
using System;
using System.Buffers.Binary;
using System.Linq;
using System.Net;
using System.Security.Cryptography;
using System.Threading.Tasks;
using K4os.Compression.LZ4;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class ContentTests
{
    /// <summary>Around the lengths where the form of a literal run changes.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(14)]
    [InlineData(15)]
    [InlineData(269)]
    [InlineData(270)]
    [InlineData(100_000)]
    public void A_sealed_table_opens_with_the_keys_of_the_client(int length)
    {
        using var rsa = RSA.Create(2048);
        var keys = new TableKeys { SigningKey = rsa.ExportPkcs8PrivateKey(), CipherKey = RandomNumberGenerator.GetBytes(32) };
        // Random bytes hardly shrink, so LZ4 stores them nearly as one literal run. A run up to 14
        // fits into the token, 15 to 269 needs one more length byte, and 270 needs a second.
        var rows = RandomNumberGenerator.GetBytes(length);

        Assert.Equal(rows, Open(TableSeal.Seal(rows, keys), keys.PublicKey, keys.CipherKey));
    }

    [Fact]
    public async Task Tables_come_sealed_and_only_those_that_exist()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);

        // The name with a path in it is dropped without an error, and the others keep the order in
        // which they were asked for.
        var reply = await client.Get(new SchoolMasterApi { Param = { Tables = ["Shop", "../Shop", "Stamp"] } });
        Assert.Equal(["Shop", "Stamp"], reply.VersionedDataList.Select(table => table.Name));

        var rows = Open(reply.VersionedDataList[0].Data, servers.Running.Address.TablePublicKey, servers.Running.Address.TableCipherKey);
        Assert.Equal([1, 2, 3], WorldFiles.Unpack<MasterShop>(rows).Select(shop => shop.Id));
        Assert.Equal([0x90], Open(reply.VersionedDataList[1].Data, servers.Running.Address.TablePublicKey, servers.Running.Address.TableCipherKey));
    }

    [Fact]
    public async Task Tables_can_be_asked_for_as_plain_rows()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);

        var reply = await client.Call(new DebugMasterDataApi { Param = { MasterNameList = ["PlayerCharacters"] } });
        Assert.Equal([1, 2], reply.PlayerCharacters!.Select(row => row.Id));
        // A table that was not asked for comes as an empty list, not as null.
        Assert.Empty(reply.Equipments!);
    }

    [Theory]
    [InlineData("/assetbundles/Android/ui/title.bundle?hash=1", HttpStatusCode.OK)]
    [InlineData("/assetbundles/Android/ui/title.bundle?hash=0", HttpStatusCode.NotFound)]       // from an old manifest
    [InlineData("/assetbundles/Android/gone.bundle", HttpStatusCode.NotFound)]
    [InlineData("/assetbundles/Android/..%2Fserver%2FWorldContent.rows", HttpStatusCode.NotFound)]
    [InlineData("/pages/terms.html", HttpStatusCode.OK)]
    [InlineData("/pages/other.html", HttpStatusCode.NotFound)]
    public async Task Only_what_the_content_lists_can_be_downloaded(string path, HttpStatusCode status)
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);
        using var reply = await client.Download(path);
        Assert.Equal(status, reply.StatusCode);
        // Only the bundle asked for with the right hash has a text to compare; the other cases end
        // with their status.
        if (path.EndsWith("hash=1"))
            Assert.Equal("a bundle", await reply.Content.ReadAsStringAsync());
    }

    [Fact]
    public async Task The_game_learns_the_address_of_every_page()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var pages = (await client.Call(new SchoolStartUpApi())).WebviewUrlList;

        // Counted against the enum, so a new page type without an address fails here.
        Assert.Equal(WebviewTypeUtils.Values.Count(), pages.Count);
        // Download takes a path, so the host at the front of the address is cut off.
        foreach (var page in pages)
            Assert.Equal(HttpStatusCode.OK, (await client.Download(page.Url[servers.Running.Host.Length..])).StatusCode);
    }

    /// <summary>
    /// Layout: 256 bytes of signature, 16 bytes of initialisation vector, then the encrypted part.
    /// Decrypted, that is the length of the rows in 4 bytes, little-endian, followed by one LZ4
    /// block.
    /// </summary>
    static byte[] Open(byte[] file, byte[] publicKey, byte[] cipherKey)
    {
        using var rsa = RSA.Create();
        rsa.ImportSubjectPublicKeyInfo(publicKey, out _);
        // The signature covers the vector and the encrypted bytes, so it is checked before
        // decrypting. A 2048-bit key gives 256 bytes.
        Assert.True(rsa.VerifyData(file.AsSpan(256), file.AsSpan(0, 256), HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1));

        using var aes = Aes.Create();
        aes.Key = cipherKey;
        var plain = aes.DecryptCbc(file.AsSpan(272), file.AsSpan(256, 16));
        var rows = new byte[BinaryPrimitives.ReadInt32LittleEndian(plain)];
        // Decode returns how many bytes it wrote, or a negative number on failure, so equality
        // shows that the block fills the rows exactly.
        Assert.Equal(rows.Length, LZ4Codec.Decode(plain.AsSpan(4), rows));
        return rows;
    }
}

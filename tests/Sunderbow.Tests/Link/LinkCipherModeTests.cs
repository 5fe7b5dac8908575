/*
 * Compares the library's AES modes CTR, GCM and CCM with known results, and GCM with the
 * platform's AesGcm as well. The messages go through the Transform helper, which cuts them into
 * uneven pieces, so that a transform must carry its state across block borders. Associated data,
 * and for CCM the declared length, are set before the first piece; the tag is read after the final
 * one.
 */
using System;
using System.Linq;
using System.Security.Cryptography;
using Sunderbow.Security.Cryptography;
using AesManaged = Sunderbow.Security.Cryptography.AesManaged;
using CipherMode = Sunderbow.Security.Cryptography.CipherMode;

namespace Sunderbow.Tests;

public class LinkCipherModeTests
{
    [Fact]
    public void Counter_mode_gives_the_published_text()
    {
        using var aes = new AesManaged { Mode = CipherMode.CTR };
        using var transform = aes.CreateEncryptor(Hex("2b7e151628aed2a6abf7158809cf4f3c"), Hex("f0f1f2f3f4f5f6f7f8f9fafbfcfdfeff"));
        var plain = Hex("6bc1bee22e409f96e93d7e117393172aae2d8a571e03ac9c9eb76fac45af8e51");
        // 5 and 11 bytes fill the first block together and 16 make the second, so the final piece
        // is empty and all the text has to come from TransformBlock.
        Assert.Equal(Hex("874d6191b620e3261bef6864990db6ce9806f66b7970fdff8617187bb9fffdff"), Transform(transform, plain, 5, 11, 16));
    }

    [Theory] // The key and the nonce change between the rows, and with them how the first counter block is made.
    [InlineData("00000000000000000000000000000000", "000000000000000000000000", "", "", "", "58e2fccefa7e3061367f1d57a4e7455a")]
    [InlineData(Key, "cafebabefacedbaddecaf888", Aad, Plain,
        "42831ec2217774244b7221b784d0d49ce3aa212f2c02a4e035c17e2329aca12e21d514b25466931c7d8f6a5aac84aa051ba30b396a0aac973d58e091",
        "5bc94fbc3221a5db94fae95ae7121a47")]
    [InlineData(Key, "cafebabefacedbad", Aad, Plain,
        "61353b4c2806934a777ff51fa22a4755699b2a714fcdc6f83766e5f97b6c742373806900e49f24b22b097544d4896b424989b5e1ebac0f07c23f4598",
        "3612d2e79e3b0785561be14aaca2fccb")]
    public void Galois_counter_mode_gives_the_published_text_and_tag(
        string key, string nonce, string aad, string plain, string cipher, string tag)
    {
        using var aes = new AesManaged { Mode = CipherMode.GCM };
        using var encryptor = aes.CreateEncryptor(Hex(key), Hex(nonce));
        using var decryptor = aes.CreateDecryptor(Hex(key), Hex(nonce));
        encryptor.AAD = decryptor.AAD = Hex(aad);

        // Of the 60 bytes of Plain, 21 go in pieces and 39 as the final one; the decryptor below
        // gets 31 and 29. Neither split ends on a block border.
        Assert.Equal(Hex(cipher), Transform(encryptor, Hex(plain), 7, 13, 1));
        Assert.Equal(Hex(tag), encryptor.Tag);
        Assert.Equal(Hex(plain), Transform(decryptor, Hex(cipher), 1, 30));
        // The decryptor was never given the expected tag: it tells the one it has computed, and
        // comparing is left to its user.
        Assert.Equal(Hex(tag), decryptor.Tag);
    }

    [Fact]
    public void A_short_Galois_tag_is_the_front_of_the_whole_one()
    {
        using var aes = new AesManaged { Mode = CipherMode.GCM, TagSize = 64 };
        using var transform = aes.CreateEncryptor(new byte[16], new byte[12]);
        // Needed even without data, as the tag is read after the final block. TagSize counts bits,
        // so 64 of them make eight bytes.
        transform.TransformFinalBlock([], 0, 0);
        Assert.Equal(Hex("58e2fccefa7e3061"), transform.Tag);
    }

    [Fact]
    public void The_table_multiplies_like_the_hardware_and_both_like_the_platform()
    {
        // The fixed seed gives the same keys and messages in each run, so a failure can be
        // repeated.
        var random = new Random(1);
        var key = new byte[16];
        var nonce = new byte[12];
        // The lengths 1, 38, 75 and so on up to 1296 leave every possible remainder when divided
        // by the block size of 16.
        for (var length = 1; length < 1300; length += 37)
        {
            random.NextBytes(key);
            random.NextBytes(nonce);
            // Where the hardware lacks the instructions, both use the table, and the comparison
            // with AesGcm below remains.
            var (table, hardware) = (new GaloisHash(key, false), new GaloisHash(key, GaloisHash.HasHardware));
            var value = new UInt128((ulong)random.NextInt64(), (ulong)random.NextInt64());
            Assert.Equal(table.Multiply(value), hardware.Multiply(value));

            var (plain, cipher, tag) = (new byte[length], new byte[length], new byte[16]);
            random.NextBytes(plain);
            using var platform = new AesGcm(key, 16);
            // The last argument is the associated data. The key serves as that too, which is why
            // AAD is set to it below.
            platform.Encrypt(nonce, plain, cipher, tag, key);
            using var aes = new AesManaged { Mode = CipherMode.GCM };
            using var transform = aes.CreateEncryptor(key, nonce);
            transform.AAD = key;
            // The cut lies anywhere from 0 to length - 1; at 0 the whole message is the final
            // piece.
            Assert.Equal(cipher, Transform(transform, plain, random.Next(length)));
            Assert.Equal(tag, transform.Tag);
        }
    }

    [Theory]
    [InlineData(24, "101112131415161718191a1b", 20, 24, 64, "e3b201a9f5b71a7a9b1ceaeccd97e70b6176aad9a4428aa5", "484392fbc1b09951")]
    [InlineData(16, "101112131415161718191a1b1c", 65536, 32, 112,
        "69915dad1e84c6376a68c2967e4dab615ae0fd1faec44cc484828529463ccf72", "b4ac6bec93e8598e7f0dadbcea5b")]
    public void Counter_with_CBC_MAC_gives_the_published_text_and_tag(
        int lengthBits, string nonce, int aadLength, int plainLength, int tagBits, string cipher, string tag)
    {
        // The nonce and the length field share 15 bytes: 12 leave 3, hence 24 bits in the first
        // row, and 13 leave 2, hence 16. The second row's 65536 bytes of associated data are too
        // many for the short form of their length, so the longer one is used.
        var key = Hex("404142434445464748494a4b4c4d4e4f");
        var plain = Enumerable.Range(0x20, plainLength).Select(i => (byte)i).ToArray();
        using var aes = Aes.Create();
        // ECB without padding turns the platform's AES into a bare block cipher, on which the
        // transform builds counter and MAC.
        aes.Mode = System.Security.Cryptography.CipherMode.ECB;
        aes.Padding = PaddingMode.None;
        foreach (var mode in new[] { AesManagedTransformMode.Encrypt, AesManagedTransformMode.Decrypt })
        {
            // Decrypting takes an encryptor as well, since CCM runs the block cipher forwards in
            // both directions.
            using var transform = new AesCcmCryptoTransform(aes.CreateEncryptor(key, null), Hex(nonce), mode, tagBits, lengthBits);
            // CCM's first MAC block contains the message length, so it has to be known before any
            // data comes.
            transform.DeclaredLength = plainLength;
            transform.AAD = Enumerable.Range(0, aadLength).Select(i => (byte)i).ToArray();
            var (from, to) = mode == AesManagedTransformMode.Encrypt ? (plain, Hex(cipher)) : (Hex(cipher), plain);
            Assert.Equal(to, Transform(transform, from, 5, 17));
            Assert.Equal(Hex(tag), transform.Tag);
        }
    }

    [Fact]
    public void Wrong_sizes_are_refused()
    {
        using var aes = new AesManaged { Mode = CipherMode.CTR };
        Assert.Throws<ArgumentException>("rgbIV", () => aes.CreateEncryptor(new byte[16], new byte[12]));
        // The second array has the right size for CTR, so that only the key of 20 bytes can be at
        // fault.
        Assert.Throws<ArgumentException>("rgbKey", () => aes.CreateEncryptor(new byte[20], new byte[16]));

        aes.Mode = CipherMode.CCM;
        aes.TagSize = 48;
        // The limits depend on the mode, so Mode is set first. CCM takes tags of an even number of
        // bytes: 48 bits are 6, but 72 are 9. GCM accepts 72, and the last line checks that simply
        // by not throwing.
        Assert.Throws<CryptographicException>(() => aes.TagSize = 72);
        aes.Mode = CipherMode.GCM;
        aes.TagSize = 72;
    }

    const string Key = "feffe9928665731c6d6a8f9467308308";
    const string Aad = "feedfacedeadbeeffeedfacedeadbeefabaddad2";
    const string Plain =
        "d9313225f88406e5a55909c5aff5269a86a7a9531534f7da2e4c303d8a318a721c3c0c95956809532fcf0e2449a6b525b16aedf5aa0de657ba637b39";

    static byte[] Hex(string text) => Convert.FromHexString(text);

    /// <summary>The message in pieces of the given sizes, the rest as the final piece.</summary>
    static byte[] Transform(AesManagedTransform transform, byte[] message, params int[] pieces)
    {
        var output = new byte[message.Length];
        var done = 0;
        // Pieces of 0 or longer than the message are skipped, but their sum isn't checked: callers
        // keep it within the message. As done counts input and output alike, TransformBlock must
        // return as many bytes as it was given, even for part of a block.
        foreach (var piece in pieces.Where(piece => piece > 0 && piece <= message.Length))
            done += transform.TransformBlock(message, done, piece, output, done);
        transform.TransformFinalBlock(message, done, message.Length - done).CopyTo(output, done);
        return output;
    }
}

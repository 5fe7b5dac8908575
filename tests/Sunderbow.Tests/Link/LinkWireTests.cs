/*
 * Checks the bytes of the datagrams: chunk headers, how SendList numbers, cuts and repeats
 * messages, how keys are derived, and the seal. The Send helper runs one pass of a SendList with a
 * cipher that has no keys and collects the datagrams; Numbers reads their header fields, so that a
 * pass can be compared as a short list.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tests;

public class LinkWireTests
{
    /// <summary>
    /// Below 128 the length is a single byte. Two bytes begin with the bits 10 and hold 14 bits, so
    /// 258 (0x0102) becomes 81 02; four begin with C. An urgent chunk has FF in front, which no
    /// length begins with, as the longest starts with CF.
    /// </summary>
    [Theory]
    [InlineData(0, false, "00")]
    [InlineData(5, true, "FF05")]
    [InlineData(127, false, "7F")]
    [InlineData(128, false, "8080")]
    [InlineData(258, false, "8102")]
    [InlineData(16383, false, "BFFF")]
    [InlineData(16384, true, "FFC0004000")]
    [InlineData(Chunk.MaxLength, false, "CFFFFFFF")]
    public void Lengths_take_as_few_bytes_as_they_need(int length, bool urgent, string expected)
    {
        var header = new byte[8];
        var size = Chunk.WriteHeader(header, length, urgent);
        Assert.Equal(expected, Convert.ToHexString(header.AsSpan(0, size)));

        Assert.True(Chunk.TryParseHeader(header, out var readSize, out var readLength));
        Assert.Equal((size, length), (readSize, readLength));
        Assert.False(Chunk.TryParseHeader(header.AsSpan(0, size - 1), out _, out _));
    }

    [Fact]
    public void A_long_message_is_cut_over_datagrams()
    {
        var sends = new SendList { SeqNum = 250 };
        sends.AddReliable(new byte[3000]);
        sends.AddUnreliable("aside"u8, false);
        var sent = Send(sends, 65535);

        // Behind the 8 bytes of header, a piece has 2 for its length and up to 1214 of the
        // message: 3000 = 1214 + 1214 + 572. The last 6 bytes are the unreliable message with its
        // length.
        Assert.Equal([1224, 1224, 8 + 2 + 572 + 6], sent.Select(datagram => datagram.Length));
        // The 0x80 beside the count marks a message that goes on in the next datagram. Frame
        // numbers wrap from 65535 to 0.
        Assert.Equal([(0x81, 250, 65535), (0x81, 251, 0), (0x01, 252, 1)], sent.Select(Numbers));
        Assert.Equal(3, sends.ReliableCount);

        // Acknowledging 251 covers 250 too. The unreliable message isn't repeated, and 253 was
        // never sent.
        Assert.True(sends.Acknowledge(251));
        Assert.Equal([(0x01, 252, 7)], Send(sends, 7).Select(Numbers));
        Assert.False(sends.Acknowledge(253));
    }

    [Fact]
    public void One_pass_sends_no_more_than_can_be_numbered()
    {
        var sends = new SendList();
        for (var i = 0; i < 200; i++)
            sends.AddReliable([1]);
        // The count has 7 bits, so a pass stops at 127 messages, though the datagram has room for
        // more. The other 73 wait for the acknowledgement.
        Assert.Equal([(127, 0, 1)], Send(sends, 1).Select(Numbers));
        sends.Acknowledge(126);
        Assert.Equal([(73, 127, 2)], Send(sends, 2).Select(Numbers));
    }

    [Fact]
    public void What_went_out_whole_is_never_cut_later()
    {
        var sends = new SendList();
        sends.AddReliable(new byte[100]);
        sends.AddReliable(new byte[1111]); // leaves 2 bytes of the datagram, too few for a piece of the next
        sends.AddReliable(new byte[200]);
        Assert.Equal([(2, 0, 1), (1, 2, 2)], Send(sends, 1).Select(Numbers));

        // Now there is room for a piece, but the peer may already have the whole under this number.
        sends.Acknowledge(0);
        Assert.Equal([(1, 1, 3), (1, 2, 4)], Send(sends, 3).Select(Numbers));
    }

    [Fact]
    public void Keys_begin_like_those_of_TLS_and_go_on_in_their_own_way()
    {
        var secret = Convert.FromHexString("9b63232436de25e783fae7d5b7c17e88");
        var seed = Convert.FromHexString("a0ba9f936cda311827a6f796ffd5198c");
        var output = new byte[80];
        KeyBlock.PRF(output, secret, "test label", seed);

        Assert.Equal("E3F229BA727BE17B8D122620557CD453C2AAB21D07C3D495329B52D4E61EDB5A", Convert.ToHexString(output[..32]));
        byte[] labelled = [.. Encoding.ASCII.GetBytes("test label"), .. seed];
        // From the second block on, each is the HMAC of the block before it with label and seed,
        // where TLS would go on with a separate chain.
        Assert.Equal(HMACSHA256.HashData(secret, Join(output[..32], labelled)), output[32..64]);
        Assert.Equal(HMACSHA256.HashData(secret, Join(output[32..64], labelled))[..16], output[64..]);
    }

    [Fact]
    public void What_one_end_seals_only_the_other_opens()
    {
        var keys = new KeyBlock(new byte[48], new byte[32], new byte[32]);
        using var client = new Cipher(keys, Role.Client);
        using var server = new Cipher(keys, Role.Server);
        byte[] datagram = [0x50, 0, 1, 2, 3, 4, 5, 6, 7, 7, 7, .. new byte[8]];
        Assert.Equal(19, client.Encrypt(datagram, 11));

        // The same with the platform's own class, which knows whole tags only.
        var (text, tag) = (new byte[3], new byte[16]);
        // The nonce is the client's IV with bytes 2 to 7 of the header, and the length of the
        // sealed datagram, 19, is authenticated with it. Only half of the 16-byte tag is sent.
        using (var aes = new AesGcm(keys.ClientAesKey, 16))
            aes.Encrypt(Join(keys.ClientAesIV, [1, 2, 3, 4, 5, 6]), new byte[] { 7, 7, 7 }, text, tag, new byte[] { 0, 0, 0, 19 });
        Assert.Equal([.. text, .. tag[..8]], datagram[8..]);

        Assert.True(server.TryDecrypt(datagram, out var payload));
        Assert.Equal([7, 7, 7], payload.ToArray());
        // Each direction has its own key, so the client can't open what it sealed itself.
        Assert.False(client.TryDecrypt(datagram, out _));
    }

    static byte[] Join(byte[] first, byte[] second) => [.. first, .. second];

    static List<byte[]> Send(SendList sends, int frame)
    {
        List<byte[]> sent = [];
        using var plain = new Cipher(null, Role.Client);
        // Without keys nothing is sealed, so the lengths seen by the tests lack the 8 bytes of the
        // seal. The number that Send returns must match the datagrams it handed out.
        Assert.Equal(sends.Send(new Header { ACK = true }, frame, plain, datagram => sent.Add(datagram.ToArray())), sent.Count);
        return sent;
    }

    static (int Chunks, int SeqNum, int Frame) Numbers(byte[] datagram) => (datagram[1], datagram[2], (datagram[4] << 8) | datagram[5]);
}

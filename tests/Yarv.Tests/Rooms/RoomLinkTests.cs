/*
 * Plays both ends of a room link: MmoManager is the game's side, and the test answers as the room
 * through a TqxServer on the loopback address. The constructor makes the manager accept the
 * server's certificate by its thumbprint and gives it a token that names the server's port. A test
 * then calls ConnectToJoinRoom and lets Join take the connection, check the request and answer it.
 * After that the test talks through the Peer that Join returns, and waits with Until or Frames
 * before it looks at what the game made of it.
 */
using System;
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Sunderbow.Tqx;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv.Tests;

/// <summary>The game's end of a room, with a real link to a server that the test plays.</summary>
public sealed class RoomLinkTests : PanelTest
{
    static readonly X509Certificate2 Certificate = CreateCertificate();

    /// <summary>
    /// Port 0 lets the system pick a free port, which the constructor reads back from EndPoint for
    /// the token's address.
    /// </summary>
    readonly TqxServer server = new(new IPEndPoint(IPAddress.Loopback, 0), Certificate);
    readonly MmoManager rooms;

    public RoomLinkTests()
    {
        UserManager.CreateObject();
        TimeManager.CreateObject();
        rooms = MmoManager.CreateObject();
        rooms.TrustedThumbprints = [Certificate.GetCertHashString().ToLowerInvariant()];
        // The three bytes come back as the ticket of the join request, where Join expects them as
        // 010203.
        rooms.SetAccessToken(true, new() { Id = "field", Address = $"127.0.0.1:{server.EndPoint.Port}" }, [1, 2, 3]);
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_ticket_opens_the_room_and_a_broken_message_does_not_close_it()
    {
        var (joined, lost) = (0, 0);
        rooms.ConnectToJoinRoom(() => joined++);
        var room = Join();
        rooms.MainRoom.OnConnectionLostAction = () => lost++;
        Assert.Equal((1, RoomType.Field), (joined, rooms.CurrentRoomType));

        // Operation 4 is readable, but 0xC1 is the one byte that MessagePack leaves unused, so the
        // body fails to unpack.
        room.Send([4, 0xC1], true);         // no MessagePack
        // Here 0x80 is a valid empty map, so only the operation itself is unknown.
        room.Send([99, 0x80], true);        // no such operation
        Until(() => Logged.Exists(static line => line.StartsWith("Error: Room message 4")));
        Frames(10);
        Assert.True(rooms.IsConnectionRoom(true));

        room.Close();
        Until(() => lost > 0);
        // Until stops at the first loss; the further frames would let a second, wrong call of the
        // action show up in the count.
        Frames(10);
        Assert.Equal(1, lost);
        Assert.False(rooms.MainRoom.IsJoinRoom);
    }

    [Fact]
    public void A_room_that_can_not_go_on_with_the_player_says_so_and_is_not_joined_again()
    {
        var lost = 0;
        rooms.ConnectToJoinRoom();
        var room = Join();
        rooms.MainRoom.OnConnectionLostAction = () => lost++;
        Send(room, (int)RoomNotice.ServerError, new ServerErrorApiParam { Message = "おわり", StatusCode = 100001002 });
        Until(() => rooms.MainRoom.CurrentState == MmoClient.State.CLOSED);
        Frames(10);
        // The player gets the error dialog, and the loss action is not called, so nothing that
        // hangs on it would join again.
        Assert.Equal((true, 0), (UI.IsOpenErrorDialog, lost));
    }

    [Fact]
    public void Who_is_joined_already_joins_at_once()
    {
        rooms.ConnectToJoinRoom();
        Join();
        var joined = false;
        rooms.ConnectToJoinRoom(() => joined = true);
        // No frame passes after the request, so the callback must have run inside
        // ConnectToJoinRoom.
        Assert.True(joined);
    }

    [Fact]
    public void Who_waits_for_the_map_waits_through_a_lost_link()
    {
        rooms.ConnectToJoinRoom();
        var room = Join();
        // The loss action asks for the room again, which is why the second Join finds a connection
        // that the test did not request itself.
        rooms.MainRoom.OnConnectionLostAction = () => rooms.ConnectToJoinRoom();
        var map = rooms.MainRoom.MapEntry;
        var (asked, entered) = (0, 0);
        map.Await(() => entered++);
        map.Ask(() => asked++, 1);
        map.Ask(() => asked++, 1);      // that is under way
        Assert.Equal(1, asked);

        room.Close();
        Join();
        // The lost link has ended the request that was under way, so this Ask runs and the count
        // reaches 2. The waiter from before the loss is still kept and runs once on Complete.
        map.Ask(() => asked++, 1);
        map.Complete();
        Assert.Equal((2, 1), (asked, entered));
    }

    [Theory]
    [InlineData("127.0.0.1:7000", true)]
    [InlineData("127.0.0.1", false)]
    [InlineData("127.0.0.1:x", false)]
    [InlineData("127.0.0.1:0", false)]
    [InlineData("127.0.0.1:70000", false)]
    [InlineData(":7000", false)]
    public void Addresses_need_a_host_and_a_port(string address, bool isValid) =>
        Assert.Equal(isValid, MmoManager.ParseRoomInfo(new() { Address = address }, out _, out _));

    static X509Certificate2 CreateCertificate()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        return request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
    }

    /// <summary>Lets the player in, as the room that his ticket names.</summary>
    Peer Join()
    {
        Peer? room = null;
        Until(() => server.TryAccept(out room));
        JoinRoomApiParam? asked = null;
        // Read asserts the operation number, so the first message to arrive has to be the join
        // request.
        Until(() => room!.TryReceive(out var message, out _) && (asked = Read<JoinRoomApiParam>(message, 1)) is not null);
        Assert.Equal(("field", "010203"), (asked!.RoomId, Convert.ToHexString(asked.Ticket)));
        Send(room!, 1, new JoinRoomApiResponse { Id = "field", Key = 1, Type = RoomType.Field });
        Until(() => rooms.MainRoom.IsJoinRoom);
        Frame();
        return room!;
    }

    /// <summary>
    /// Takes a message apart in the order in which Send builds it: the operation number, then the
    /// model. The reader must be moved onto the model's first token before Unpack is called.
    /// </summary>
    static T Read<T>(ReadOnlySpan<byte> message, int operation) where T : ProtoGenModelBase, new()
    {
        var reader = new TqMsgPackReader(message.ToArray());
        reader.Read();
        Assert.Equal(operation, reader.ReadI32());
        var model = new T();
        reader.Read();
        model.Unpack(reader);
        return model;
    }

    static void Send(Peer room, int operation, ProtoGenModelBase model)
    {
        var writer = new TqMsgPackWriter();
        writer.Write(operation);
        model.Pack(writer);
        room.Send(writer.WrittenSpan, true);
    }
}

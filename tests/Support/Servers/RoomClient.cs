/*
 * Plays one player's side of a room connection, so that a test can speak and listen step by step
 * on its own thread. Enter builds a client, Join connects and asks its way through room, map and
 * field, and Tell then puts the player at a place. Whatever comes in goes through Receive into one
 * shared list, from which Hear takes a message, Heard only reads and Forget clears. Nothing
 * listens in the background: messages are fetched only while one of these methods runs.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Sunderbow.Tqx;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using ProtocolType = System.Net.Sockets.ProtocolType;

namespace Support;

/// <summary>A player's device in a room, without a game. It keeps all that it hears.</summary>
public sealed class RoomClient : IDisposable
{
    readonly TqxClient link = new(ProtocolType.Udp, false, false);
    /// <summary>
    /// Whole messages in the order of arrival, still packed, because the type to unpack is known
    /// only to whoever asks for it.
    /// </summary>
    readonly List<(int Operation, byte[] Bytes)> heard = [];

    public int UserId { get; init; }

    /// <summary>Registers a player and goes into the field with him.</summary>
    public static async Task<RoomClient> Enter(LocalServers servers, float x, string name = "ひなた")
    {
        using var web = await TestClient.Register(servers, name);
        return Enter(await web.Login(), x);
    }

    /// <summary>The same login may lead into the field again after a loss.</summary>
    public static RoomClient Enter(SchoolLoginApiResponse login, float x) =>
        Enter(login.Room.Id, login.Room.Address, login.RoomTicket, x, login.User.Id);

    /// <param name="isMain">False for one who only looks over the border.</param>
    public static RoomClient Enter(string room, string address, byte[] ticket, float x, int userId = 0, bool isMain = true)
    {
        var client = new RoomClient { UserId = userId };
        client.Join(room, address, ticket, isMain);
        // Comes after Join, since Tell reads the character's id from Map, which is null until
        // then.
        client.Tell(x);
        return client;
    }

    public void Join(string room, string address, byte[] ticket, bool isMain = true)
    {
        link.SetRemoteCertificateValidationCallback((_, _, _, _) => true);
        // Only the port is taken from the address, so "somewhere:5000" leads to 5000 on this
        // machine.
        link.EndConnect(link.BeginConnect("127.0.0.1", int.Parse(address.Split(':')[1]), null, null));
        Until(() => link.Connected);
        var joined = Ask<JoinRoomApiResponse>(new JoinRoomApi { Param = { Ticket = ticket, RoomId = room } });
        Assert.NotEqual(RoomType.Undefined, joined.Type);       // a wrong ticket
        OwnerUser = joined.OwnerUser;
        Map = Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = isMain } });
        Ask<EnterFieldApiResponse>(new EnterFieldApi { Param = { View = [0, 0, 60, 60] } });
    }

    public EnterMapApiResponse Map { get; private set; } = null!;

    /// <summary>Who has made the party, as the room tells it on joining.</summary>
    public int OwnerUser { get; private set; }

    /// <summary>Stands at that place.</summary>
    public void Tell(float x, int hp = 100) => Send(new StatusPcApi
    {
        Param =
        {
            CharaId = Map.Resume.CharaId, Pos = [x, 5], Velocity = [0, 0], View = [x - 30, -25, 60, 60], Hp = hp, MaxHp = 100, Enchants = [],
        },
    });

    public void Send(ProtoGenTqxApi message, bool isReliable = true)
    {
        var writer = new TqMsgPackWriter();
        writer.Write(message.GetOperationCode());
        message.Pack(writer);
        link.Send(writer.WrittenSpan, isReliable);
    }

    /// <summary>
    /// An answer bears the same operation code as its question. Hear takes the oldest message with
    /// that code, even one that came before the question.
    /// </summary>
    public T Ask<T>(ProtoGenTqxApi question) where T : ProtoGenModelBase, new()
    {
        Send(question);
        return Hear<T>(question.GetOperationCode());
    }

    /// <summary>Waits for the next message of a kind, and takes it.</summary>
    public T Hear<T>(int operation, Func<T, bool>? wanted = null) where T : ProtoGenModelBase, new()
    {
        T? found = null;
        Until(() =>
        {
            Receive();
            // Messages of other kinds, or not wanted, stay in the list for a later call. Removing
            // at i is harmless to the loop, which ends once something is found.
            for (var i = 0; i < heard.Count && found is null; i++)
                if (heard[i].Operation == operation && Read<T>(heard[i].Bytes) is var message && (wanted is null || wanted(message)))
                {
                    found = message;
                    heard.RemoveAt(i);
                }

            return found is not null;
        });
        return found!;
    }

    /// <summary>What has come of a kind and wasn't taken yet.</summary>
    public List<T> Heard<T>(int operation) where T : ProtoGenModelBase, new()
    {
        Receive();
        return [.. heard.Where(message => message.Operation == operation).Select(message => Read<T>(message.Bytes))];
    }

    /// <summary>Listens, and keeps nothing.</summary>
    public void Forget()
    {
        // Fetches first, so that messages already waiting in the link are dropped too.
        Receive();
        heard.Clear();
    }

    public void Dispose() => link.Dispose();

    static T Read<T>(byte[] bytes) where T : ProtoGenModelBase, new()
    {
        var reader = new TqMsgPackReader(bytes);
        // These two reads pass what stands before the body, the operation code included; Receive
        // finds the code after the first.
        reader.Read();
        reader.Read();
        var message = new T();
        message.Unpack(reader);
        return message;
    }

    static void Until(Func<bool> condition)
    {
        // Looks once before it sleeps. 10,000 looks with 5 ms between them give at least 50
        // seconds before the test fails.
        for (var looks = 0; !condition(); looks++)
        {
            Assert.True(looks < 10_000, "Nothing came.");
            Thread.Sleep(5);
        }
    }

    void Receive()
    {
        // Poll with 0 doesn't wait, so this takes what is there and returns at once when there is
        // nothing.
        while (link.Poll(0, SelectMode.SelectRead) && link.Available > 0)
        {
            var bytes = new byte[link.Available];
            link.Receive(bytes);
            var reader = new TqMsgPackReader(bytes);
            reader.Read();
            heard.Add((reader.ReadI32(), bytes));
        }
    }
}

using System;
using System.Collections.Generic;
using System.Net;
using System.Threading;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Sunderbow.Tqx;
using Yarv.MMO;

namespace Yarv.Servers;

/// <summary>
/// Serves the rooms from a thread of its own. Twenty times a second it reads what has come, applies it while the game's gate is held, and
/// sends what follows from it.
/// </summary>
sealed class RoomServer : IDisposable
{
    /// <summary>A step takes so many messages from one connection. The rest waits for the next one, and nobody else waits for it.</summary>
    const int ShareOfMessages = 64;

    /// <summary>The same in bytes.</summary>
    const int ShareOfBytes = 32 * 1024;

    /// <summary>What a client may send in each step for ever.</summary>
    const int Steady = 20;

    /// <summary>As much as waits for the rooms when they have stood still for a while.</summary>
    const int MostSurplus = 4000;

    static readonly TimeSpan StepTime = TimeSpan.FromMilliseconds(50);

    readonly Game game;
    readonly ServerLog log;
    readonly OperationTable operations;
    readonly TqxServer link;
    readonly Thread worker;
    readonly List<Connection> connections = [];
    readonly List<(Connection From, OperationTable.Operation Operation, ProtoGenModelBase Message, bool Reliable)> received = [];
    readonly List<Action?> saves = [];
    readonly TqMsgPackReader reader = new();
    readonly TqMsgPackWriter writer = new();
    readonly ManualResetEventSlim stopping = new();

    /// <param name="port">Of datagrams and TLS alike; 0 takes a free one.</param>
    public RoomServer(Game game, ServerCertificates certificates, ServerLog log, int port)
    {
        this.game = game;
        this.log = log;
        operations = OperationTable.OfRooms();
        link = new TqxServer(new IPEndPoint(IPAddress.Loopback, port), certificates.Server, [certificates.Issuer]);
        worker = new Thread(Run) { Name = "Rooms", IsBackground = true };
        worker.Start();
    }

    public int Port => link.EndPoint.Port;

    public void Dispose()
    {
        stopping.Set();
        worker.Join();
        link.Dispose();
        stopping.Dispose();
    }

    void Run()
    {
        do
        {
            try
            {
                Step();
            }
            catch (Exception exception)
            {
                log.Write($"rooms: {exception}");
            }
        }
        while (!stopping.Wait(StepTime));
    }

    void Step()
    {
        while (link.TryAccept(out var peer))
            connections.Add(new Connection(peer));
        connections.ForEach(Receive);

        var outbox = game.Rooms.Outbox;
        lock (game.Gate)
        {
            foreach (var (from, operation, message, reliable) in received)
            {
                from.HeardAt = game.Clock.Now;
                Apply(from, operation, message, reliable);
            }

            received.Clear();
            connections.RemoveAll(HasEnded);
            game.Rooms.Step(saves, (failed, exception) => log.Write($"rooms: {failed}: {exception}"));
            outbox.Take();
        }

        outbox.Send(writer, (operation, exception) => log.Write($"rooms: {operation} can't be sent: {exception}"));
        saves.ForEach(Write);
        saves.Clear();
    }

    /// <summary>Whoever has lost his line leaves his room. One look settles both: a line can break between two.</summary>
    bool HasEnded(Connection connection)
    {
        if (connection.IsOver)
            connection.Peer.Close();
        if (connection.Peer.Connected)
            return false;
        game.Rooms.Leave(connection);
        return true;
    }

    /// <summary>What can't be written now is written with the player's next change, or at the end. The others don't wait for it.</summary>
    void Write(Action? save)
    {
        try
        {
            save?.Invoke();
        }
        catch (Exception exception)
        {
            log.Write($"rooms: a player can't be saved: {exception}");
        }
    }

    void Receive(Connection from)
    {
        try
        {
            var (count, length) = (0, 0);
            for (; count < ShareOfMessages && length < ShareOfBytes && from.Peer.TryReceive(out var bytes, out var reliable); count++)
            {
                length += bytes.Length;
                reader.ChangeSource(bytes.ToArray());
                if (!reader.Read() || operations.Find(reader.ReadI32()) is not { } operation)
                    continue;
                var message = operation.Read(reader);
                if (message.IsSound())
                    received.Add((from, operation, message, reliable));
            }

            from.Surplus = Math.Max(from.Surplus + count - Steady, 0);
            if (from.Surplus > MostSurplus)
                from.Peer.Close();
        }
        catch (Exception exception)
        {
            // Nobody who speaks the protocol sends such a message.
            log.Write($"rooms: {from.Member?.Player.State.Id} sent nonsense: {exception.Message}");
            from.Peer.Close();
        }
    }

    void Apply(Connection from, OperationTable.Operation operation, ProtoGenModelBase message, bool reliable)
    {
        try
        {
            if (from.Member is not null || operation.IsOpen)
                operation.Apply(game.Rooms, from, message, reliable);
        }
        catch (Exception exception)
        {
            log.Write($"rooms: {from.Member?.Player.State.Id} {message.GetType().Name}: {exception}");
        }
    }
}

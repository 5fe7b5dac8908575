using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Support;

/// <summary>A bad line between the players and the rooms, for datagrams and for TCP. It can be cut for one player alone.</summary>
public sealed class Relay : IDisposable
{
    const int LongestDatagram = 2048;

    static readonly IPEndPoint Anybody = new(IPAddress.Any, 0);

    readonly Socket udp;
    readonly Socket tcp;
    readonly IPEndPoint rooms;
    readonly ConcurrentDictionary<EndPoint, Line> lines = [];
    volatile bool isClosedToNewcomers;

    public Relay()
    {
        (tcp, udp) = Bind();
        Port = ((IPEndPoint)tcp.LocalEndPoint!).Port;
        var (freeTcp, freeUdp) = Bind();
        rooms = (IPEndPoint)freeTcp.LocalEndPoint!;
        freeTcp.Dispose();
        freeUdp.Dispose();
        _ = TakeDatagrams();
        _ = AcceptAll();
    }

    /// <summary>What the players must be told.</summary>
    public int Port { get; }

    /// <summary>Where the rooms must listen.</summary>
    public int RoomPort => rooms.Port;

    /// <summary>Share of the datagrams that get lost on each way.</summary>
    public double Loss { get; set; }

    /// <summary>Milliseconds that everything takes, at least and at most.</summary>
    public (int Least, int Most) Delay { get; set; }

    /// <summary>The oldest line first.</summary>
    public IReadOnlyList<Line> Lines => [.. lines.Values.OrderBy(line => line.Number)];

    /// <summary>Neither that player nor anybody new gets through, until <see cref="Mend"/>. Nobody hears of it.</summary>
    public void Cut(Line line) => (line.IsCut, isClosedToNewcomers) = (true, true);

    public void Mend()
    {
        isClosedToNewcomers = false;
        foreach (var line in lines.Values)
            line.IsCut = false;
    }

    public void Dispose()
    {
        udp.Dispose();
        tcp.Dispose();
        foreach (var line in lines.Values)
            line.Server.Dispose();
    }

    /// <summary>What one socket of a player sends and gets.</summary>
    public sealed class Line
    {
        internal Line(int number, Socket server) => (Number, Server) = (number, server);

        internal int Number { get; }
        internal Socket Server { get; }
        internal bool IsCut { get; set; }
        internal Task LastSent { get; set; } = Task.CompletedTask;
        internal Task LastBrought { get; set; } = Task.CompletedTask;
    }

    static (Socket Tcp, Socket Udp) Bind()
    {
        while (true)
        {
            var tcp = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            var udp = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
            try
            {
                tcp.Bind(new IPEndPoint(IPAddress.Loopback, 0));
                udp.Bind(tcp.LocalEndPoint!);
                return (tcp, udp);
            }
            catch (SocketException)
            {
                tcp.Dispose();
                udp.Dispose();
            }
        }
    }

    Line Open(EndPoint player, Socket server)
    {
        server.Connect(rooms);
        return lines[player] = new Line(lines.Count, server) { IsCut = isClosedToNewcomers };
    }

    async Task TakeDatagrams()
    {
        var buffer = new byte[LongestDatagram];
        while (await Receive(async () => (SocketReceiveFromResult?)await udp.ReceiveFromAsync(buffer, Anybody)) is { } got)
        {
            if (!lines.TryGetValue(got.RemoteEndPoint, out var line))
            {
                line = Open(got.RemoteEndPoint, new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp));
                _ = BringDatagrams(line, got.RemoteEndPoint);
            }

            line.LastSent = Pass(line, buffer[..got.ReceivedBytes], line.LastSent, datagram => line.Server.Send(datagram));
        }
    }

    async Task BringDatagrams(Line line, EndPoint player)
    {
        var buffer = new byte[LongestDatagram];
        while (await Receive(async () => (int?)await line.Server.ReceiveAsync(buffer)) is { } length)
            line.LastBrought = Pass(line, buffer[..length], line.LastBrought, datagram => udp.SendTo(datagram, player));
    }

    /// <summary>A datagram waits for the one before it: delays vary, but they don't change the order.</summary>
    async Task Pass(Line line, byte[] datagram, Task before, Action<byte[]> send)
    {
        var isLost = Random.Shared.NextDouble() < Loss;
        await Wait();
        await before;
        if (isLost)
            return;
        try
        {
            if (!line.IsCut)
                send(datagram);
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The end; or nobody is there, which the player finds out by himself.
        }
    }

    async Task AcceptAll()
    {
        tcp.Listen();
        while (await Receive(async () => (Socket?)await tcp.AcceptAsync()) is { } player)
        {
            var line = Open(player.RemoteEndPoint!, new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp));
            _ = Stream(line, player, line.Server);
            _ = Stream(line, line.Server, player);
        }
    }

    async Task Stream(Line line, Socket from, Socket to)
    {
        var buffer = new byte[LongestDatagram];
        while (await Receive(async () => (int?)await from.ReceiveAsync(buffer)) is > 0 and { } length)
        {
            do
                await Wait();
            while (line.IsCut);
            await to.SendAsync(buffer.AsMemory(0, length));
        }

        to.Dispose();
    }

    Task Wait() => Task.Delay(Random.Shared.Next(Delay.Least, Delay.Most + 1));

    /// <summary>Null at the end.</summary>
    static async Task<T?> Receive<T>(Func<ValueTask<T>> next)
    {
        while (true)
            try
            {
                return await next();
            }
            catch (SocketException e) when (e.SocketErrorCode == SocketError.ConnectionRefused)
            {
                await Task.Delay(1);        // the rooms aren't there at the moment
            }
            catch (Exception e) when (e is SocketException or ObjectDisposedException)
            {
                return default;
            }
    }
}

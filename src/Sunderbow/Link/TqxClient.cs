using System;
using System.Net.Security;
using System.Net.Sockets;

namespace Sunderbow.Tqx;

/// <summary>The game's connection to a room server. After a failure over UDP, make a new one for TCP.</summary>
public sealed class TqxClient(ProtocolType proto, bool monitoringEnabled, bool emulationEnabled) : IClient
{
    readonly IpClient _client = proto == ProtocolType.Tcp
        ? new TcpClient(monitoringEnabled, emulationEnabled)
        : new UdpClient(monitoringEnabled, emulationEnabled);

    static TqxClient()
    {
        if (!Tqx.Logger.IsRegistered)
            Tqx.Logger.Register(new Logger());
    }

    public bool Active => _client.Active;

    public bool Connected => _client.Connected;

    public int Available => _client.Available;

    public FlushMode FlushMode
    {
        get => _client.FlushMode;
        set => _client.FlushMode = value;
    }

    public TimeSpan Timeout
    {
        set => _client.Timeout = value;
    }

    public IAsyncResult BeginConnect(string host, int port, AsyncCallback? requestCallback, object? state) =>
        _client.BeginConnect(host, port, requestCallback, state);

    public void EndConnect(IAsyncResult asyncResult) => _client.EndConnect(asyncResult);

    public void Close() => _client.Close();

    public void Flush() => _client.Flush();

    public bool Poll(int microSeconds, SelectMode mode) => _client.Poll(microSeconds, mode);

    public int Send(ReadOnlySpan<byte> buffer, bool reliable) => _client.Send(buffer, reliable);

    public int SendUrgent(ReadOnlySpan<byte> buffer) => _client.SendUrgent(buffer);

    public int Receive(Span<byte> buffer) => _client.Receive(buffer);

    public void SetRemoteCertificateValidationCallback(RemoteCertificateValidationCallback callback) =>
        _client.SetRemoteCertificateValidationCallback(callback);

    public void Dispose() => _client.Dispose();

    /// <summary>Writes to the console until the game registers a log of its own.</summary>
    sealed class Logger : ILogger
    {
        public void Debug(string format, params object[] args) => Console.WriteLine(format, args);
        public void Info(string format, params object[] args) => Console.WriteLine(format, args);
        public void Warning(string format, params object[] args) => Console.Error.WriteLine("Warning: " + format, args);
        public void Error(string format, params object[] args) => Console.Error.WriteLine("Error: " + format, args);
        public void Exception(Exception exception) => Console.Error.WriteLine(exception);
    }
}

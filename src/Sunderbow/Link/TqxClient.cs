/*
 * Picks the transport when it is created and passes calls on to it, so the game sees the same
 * interface over UDP and TCP. Failure handling and state live in the chosen client. The nested
 * Logger is the default sink for the whole process.
 */
using System;
using System.Net.Security;
using System.Net.Sockets;

namespace Sunderbow.Tqx;

/// <summary>The game's connection to a room server. After a failure over UDP, make a new one for TCP.</summary>
public sealed class TqxClient(ProtocolType proto, bool monitoringEnabled, bool emulationEnabled) : IClient
{
    /// <summary>
    /// Any value other than Tcp gives UDP.
    /// </summary>
    readonly IpClient client = proto == ProtocolType.Tcp
        ? new TcpClient(monitoringEnabled, emulationEnabled)
        : new UdpClient(monitoringEnabled, emulationEnabled);

    static TqxClient()
    {
        // Runs once, before the first instance exists, and keeps a log the game has already
        // registered. The qualified name is needed because the nested Logger hides the shared one.
        if (!Tqx.Logger.IsRegistered)
            Tqx.Logger.Register(new Logger());
    }

    public bool Active => client.Active;

    public bool Connected => client.Connected;

    public int Available => client.Available;

    public FlushMode FlushMode
    {
        get => client.FlushMode;
        // Over TCP, messages already queued keep the time set under the old mode.
        set => client.FlushMode = value;
    }

    public TimeSpan Timeout
    {
        set => client.Timeout = value;
    }

    public IAsyncResult BeginConnect(string host, int port, AsyncCallback? requestCallback, object? state) =>
        client.BeginConnect(host, port, requestCallback, state);

    /// <summary>
    /// Blocks until the attempt has ended, unless it is called from the callback or later.
    /// </summary>
    public void EndConnect(IAsyncResult asyncResult) => client.EndConnect(asyncResult);

    public void Close() => client.Close();

    public void Flush() => client.Flush();

    public bool Poll(int microSeconds, SelectMode mode) => client.Poll(microSeconds, mode);

    /// <summary>
    /// Over TCP the returned length means queued, not yet written.
    /// </summary>
    public int Send(ReadOnlySpan<byte> buffer, bool reliable) => client.Send(buffer, reliable);

    public int SendUrgent(ReadOnlySpan<byte> buffer) => client.SendUrgent(buffer);

    public int Receive(Span<byte> buffer) => client.Receive(buffer);

    public void SetRemoteCertificateValidationCallback(RemoteCertificateValidationCallback callback) =>
        client.SetRemoteCertificateValidationCallback(callback);

    public void Dispose() => client.Dispose();

    /// <summary>Writes to the console until the game registers a log of its own.</summary>
    sealed class Logger : ILogger
    {
        public void Debug(string format, params object[] args) => Console.WriteLine(format, args);
        public void Info(string format, params object[] args) => Console.WriteLine(format, args);
        /// <summary>
        /// The prefix joins the format before the arguments are filled in, so placeholders keep
        /// their numbers: "{0}: {1}" becomes "Warning: {0}: {1}".
        /// </summary>
        public void Warning(string format, params object[] args) => Console.Error.WriteLine("Warning: " + format, args);
        public void Error(string format, params object[] args) => Console.Error.WriteLine("Error: " + format, args);
        public void Exception(Exception exception) => Console.Error.WriteLine(exception);
    }
}

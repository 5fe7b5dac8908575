using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net.Security;
using System.Net.Sockets;
using Engine;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Sunderbow.Tqx;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv.MMO;

/// <summary>
/// A connection to a room server, and how far the player has got into the room behind it. It tries datagrams first, then TLS.
/// </summary>
public abstract class MmoClient : Component
{
    /// <summary>Only reliable messages may be cut into several.</summary>
    const int LongestDatagram = 1000;

    readonly TqMsgPackReader reader = new();
    readonly TqMsgPackWriter writer = new();
    readonly byte[] recvBuffer = new byte[1024];
    string currentHost = "";
    int currentPort;
    bool overUdp;
    TqxClient? transport;
    IAsyncResult? attempt;
    SocketException? cachedException;

    static MmoClient() => Logger.Register(new LinkLog());

    protected MmoClient()
    {
        MapEntry = new RoomEntry(this);
        FieldEntry = new RoomEntry(this);
    }

    public enum State
    {
        CLOSED,
        CONNECTING,
        ESTABLISHED,

        /// <summary>Lost. The next frame tells whom it concerns.</summary>
        EXCEPTION_OCCURED,

        /// <summary>Left. The next frame ends the link.</summary>
        CLOSING,
    }

    public State CurrentState { get; private set; }

    /// <summary>What to do when the link is lost. Without it the player reads of the loss and returns to the title.</summary>
    public Action? OnConnectionLostAction { get; set; }

    /// <summary>A loss leads to <see cref="OnConnectionLostAction"/>.</summary>
    public bool IsAutoConnect { get; set; } = true;

    /// <summary>A loss returns to the title, whatever else is set.</summary>
    public bool IsExceptionOnReconnect { get; set; }

    /// <summary>The player's own room, and not the neighbouring one.</summary>
    public bool IsMain { get; set; }

    /// <summary>The room to join, or joined. Null before there was any.</summary>
    public WebAPI.Model.RoomInfo? RoomInfo { get; set; }

    /// <summary>Admits the player to that room, as often as he is lost.</summary>
    public byte[] Ticket { get; set; } = [];

    public string RoomID => RoomInfo?.Id ?? "";

    public RoomType CurrentRoomType { get; set; }

    public bool IsJoinRoom { get; set; }

    /// <summary>The answer to the last attempt to join; null until it comes.</summary>
    public JoinRoom.JoinRoomErrorStatus? JoinStatus { get; set; }

    public bool IsEnterMap => MapEntry.IsDone;

    public bool IsEnterField => FieldEntry.IsDone;

    /// <summary>The map group in which the player came into the map; 0 if it isn't known.</summary>
    public int GroupId { get; set; }

    /// <summary>All that this room serves.</summary>
    public List<MapGroup> TargetMaps { get; set; } = [];

    /// <summary>Strips along the borders to other rooms.</summary>
    public List<RelayArea> RelayAreas { get; set; } = [];

    /// <summary>When the last link ended, in the clock's real time.</summary>
    internal double EndedAt { get; private set; } = double.NegativeInfinity;

    /// <summary>The attempt to join the room. There is one at a time.</summary>
    internal Routine? Joining { get; set; }

    internal bool IsJoining => Joining is { Waiting: true };

    internal RoomEntry MapEntry { get; }

    internal RoomEntry FieldEntry { get; }

    public bool IsEnter() => IsEnterMap && IsEnterField;

    public bool IsConnected() => CurrentState == State.ESTABLISHED && transport is { Active: true, Connected: true };

    /// <summary>Begins to connect, and gives up whatever link there was.</summary>
    public void Connect(string host, int port, bool isUdp = true)
    {
        Drop();
        (currentHost, currentPort, overUdp) = (host, port, isUdp);
        (IsAutoConnect, IsExceptionOnReconnect) = (true, false);
        (IsJoinRoom, JoinStatus) = (false, null);
        transport = new TqxClient(isUdp ? ProtocolType.Udp : ProtocolType.Tcp, monitoringEnabled: false, emulationEnabled: false)
        {
            FlushMode = FlushMode.Immediate,
            Timeout = TimeSpan.FromSeconds(MmoManager.DefaultClientTimeoutTime),
        };
        var trusted = MmoManager.I.TrustedThumbprints;       // asked for on the link's own thread
        transport.SetRemoteCertificateValidationCallback((_, certificate, _, errors) => errors == SslPolicyErrors.None
            || certificate is not null && trusted.Contains(certificate.GetCertHashString(), StringComparer.OrdinalIgnoreCase));
        attempt = transport.BeginConnect(host, port, null, null);
        CurrentState = State.CONNECTING;
    }

    /// <summary>The frame step: ends an attempt to connect, and a link that was lost or left.</summary>
    public void CheckActivity()
    {
        switch (CurrentState)
        {
            case State.CONNECTING when attempt!.IsCompleted:
                EndConnect();
                break;
            case State.EXCEPTION_OCCURED:
                Close();
                OnLost();
                break;
            case State.CLOSING:
                DestroyConnection();
                break;
        }
    }

    /// <summary>The late step: hands on every message that waits. One that can't be handled is dropped.</summary>
    public void ReceiveAll()
    {
        while (CurrentState == State.ESTABLISHED && Receive())
        {
            var operation = -1;
            try
            {
                reader.Read();
                operation = reader.ReadI32();
                Dispatch(operation, reader);
            }
            catch (Exception e)
            {
                Log.Error($"Room message {operation}: {e}");
            }
        }
    }

    /// <returns>False when nothing was sent.</returns>
    public bool SendReliable(ProtoGenTqxApi api) => Send(api, true);

    /// <inheritdoc cref="SendReliable"/>
    public bool SendUnreliable(ProtoGenTqxApi api) => Send(api, false);

    /// <inheritdoc cref="SendReliable"/>
    public bool Send(ProtoGenTqxApi api, bool isReliable) => Send(api, isReliable, isUrgent: false);

    /// <summary>Sends ahead of all else, and may get lost.</summary>
    /// <inheritdoc cref="SendReliable"/>
    public bool SendUrgent(ProtoGenTqxApi api) => Send(api, isReliable: false, isUrgent: true);

    /// <summary>Leaves the room. The link ends in the next frame.</summary>
    public void Close()
    {
        if (CurrentState == State.CLOSED)
            return;
        LeaveMap();
        IsJoinRoom = false;
        CurrentState = State.CLOSING;
    }

    /// <summary>The player is in no map of the room any more. Who waits for a map or field goes on waiting for the next entry.</summary>
    public void LeaveMap()
    {
        MapEntry.Reset();
        FieldEntry.Reset();
        (TargetMaps, RelayAreas) = ([], []);
    }

    public void DestroyConnection()
    {
        Close();
        Drop();
        CurrentState = State.CLOSED;
    }

    /// <summary>The machine has slept, and the room has given the player up.</summary>
    public void Lose()
    {
        if (CurrentState is State.CONNECTING or State.ESTABLISHED)
            CurrentState = State.EXCEPTION_OCCURED;
    }

    /// <param name="reader">Stands on the operation; the model comes next.</param>
    protected abstract void Dispatch(int operation, TqMsgPackReader reader);

    protected override void OnDestroyed() => DestroyConnection();

    bool Send(ProtoGenTqxApi api, bool isReliable, bool isUrgent)
    {
        if (!IsConnected())
            return false;
        writer.Clear();
        writer.Write(api.GetOperationCode());
        api.Pack(writer);
        try
        {
            if (isUrgent)
                transport!.SendUrgent(writer.WrittenSpan);
            else
                transport!.Send(writer.WrittenSpan, isReliable || writer.WrittenSpan.Length > LongestDatagram);
            return true;
        }
        catch (Exception e) when (!transport!.Active)
        {
            OnException(e);
            return false;
        }
    }

    /// <summary>Takes the next message, if there is one.</summary>
    bool Receive()
    {
        try
        {
            if (!transport!.Poll(0, SelectMode.SelectRead))
                return false;
            var length = transport.Available;
            if (length < 1)
                throw new EndOfStreamException();
            var buffer = length <= recvBuffer.Length ? recvBuffer : new byte[length];
            reader.ChangeSource(buffer, 0, transport.Receive(buffer));
            return true;
        }
        catch (Exception e)
        {
            OnException(e);
            return false;
        }
    }

    void OnException(Exception e)
    {
        cachedException = e as SocketException;
        CurrentState = State.EXCEPTION_OCCURED;
    }

    void EndConnect()
    {
        try
        {
            transport!.EndConnect(attempt!);
            if (!transport.Connected)
                throw new SocketException((int)SocketError.ConnectionRefused);
            CurrentState = State.ESTABLISHED;
        }
        catch (SocketException) when (overUdp)
        {
            Connect(currentHost, currentPort, isUdp: false);
        }
        catch (Exception e)
        {
            cachedException = e as SocketException;
            DestroyConnection();
            OpenExceptionDialog();
        }
    }

    void OnLost()
    {
        if (IsJoining)
            return;       // who joins notices
        if (OnConnectionLostAction is null)
            OpenExceptionDialog();
        else if (IsExceptionOnReconnect)
            UIManager.I.OpenTqxErrorDialog("", true);
        else if (IsAutoConnect)
            OnConnectionLostAction();
    }

    void OpenExceptionDialog()
    {
        var code = (int)(cachedException?.SocketErrorCode ?? SocketError.ConnectionAborted);
        cachedException = null;
        UIManager.I.CloseLoadingUI();
        UIManager.I.OpenTqxErrorDialog(
            TemporaryMessageData.GetFromMaster(TemporaryMessageKey.TQX_EXCEPTION_TEXT), true, code / 100000, code % 100000);
    }

    void Drop()
    {
        if (transport is not null)
            EndedAt = Clock.RealTime;
        transport?.Dispose();
        (transport, attempt) = (null, null);
    }
}

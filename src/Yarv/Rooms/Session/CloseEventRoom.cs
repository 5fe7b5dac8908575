/*
 * Asks the main room to close and passes its answer to the caller through Pending.
 */
using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Ends the room of an event.</summary>
public static class CloseEventRoom
{
    static readonly PendingAnswer<CloseEventRoomApiResponse> Pending = new();

    public static void Send(Action? onReceive)
    {
        // Set before the request goes out, so that the callback is there when the answer comes.
        Pending.Set(_ => onReceive?.Invoke());
        MmoManager.I.MainRoom.SendReliable(new CloseEventRoomApi());
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) => Pending.Tell(reader.ReadModel<CloseEventRoomApiResponse>());
}

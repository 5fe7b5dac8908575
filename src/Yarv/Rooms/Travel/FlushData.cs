using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Makes the room write through what it has counted, so that the web API knows it.</summary>
public static class FlushData
{
    static readonly PendingAnswer<FlushDataApiResponse> Pending = new();

    /// <returns>False without a room, and nobody is called then.</returns>
    public static bool Send(FlushType type, Action<FlushDataApiResponse> onReceive)
    {
        var room = MmoManager.I.MainRoom;
        if (!MmoManager.IsSendable(room))
            return false;
        Pending.Set(onReceive);
        return room.SendReliable(new FlushDataApi { Param = { Type = type } });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) => Pending.Tell(reader.ReadModel<FlushDataApiResponse>());
}

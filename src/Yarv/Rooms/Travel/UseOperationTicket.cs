using System.Collections.Generic;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Hands on what the web API wants the room to do.</summary>
public static class UseOperationTicket
{
    /// <summary>Tickets wait for a room that can take them.</summary>
    public static void Send(List<byte[]>? data)
    {
        if (data is null or [])
            return;
        var manager = MmoManager.I;
        if (!MmoManager.IsSendable(manager.MainRoom))
        {
            manager.Run(manager.WaitSendableAction(() => Send(data)));
            return;
        }

        var api = new UseOperationTicketApi { Param = { Data = data } };
        manager.MainRoom.SendReliable(api);
        manager.SetUntreatedTickets(data);      // the line may be lost before the room has them
        if (MmoManager.IsSendable(manager.SubRoom))
            manager.SubRoom.SendReliable(api);
    }
}

using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Asks how often the player may still buy a revival here.</summary>
public static class GetGoldReviveRemains
{
    static readonly PendingAnswer<int> Pending = new();

    /// <param name="onReceive">Gets the number, −1 for no limit.</param>
    /// <returns>False without a room, and nobody is called then.</returns>
    public static bool Send(Action<int>? onReceive)
    {
        var room = MmoManager.I.MainRoom;
        if (!MmoManager.IsSendable(room))
            return false;
        Pending.Set(onReceive);
        return room.SendReliable(new GetGoldReviveRemainsApi());
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var remains = reader.ReadModel<GetGoldReviveRemainsApiResponse>().GoldReviveRemains;
        UserManager.I.MyUser.GoldReviveRemainsCount = remains;
        Pending.Tell(remains);
    }
}

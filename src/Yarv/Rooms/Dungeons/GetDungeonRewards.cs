using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Asks what the player has won in this dungeon so far.</summary>
public static class GetDungeonRewards
{
    static readonly PendingAnswer<GetDungeonRewardsApiResponse> Pending = new();

    /// <returns>False without a room, and nobody is called then.</returns>
    public static bool Send(Action? onReceive)
    {
        var room = MmoManager.I.MainRoom;
        if (!MmoManager.IsSendable(room))
            return false;
        if (onReceive is not null)      // whoever only wants the sum doesn't take another's answer away
            Pending.Set(_ => onReceive());
        return room.SendReliable(new GetDungeonRewardsApi());
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var answer = reader.ReadModel<GetDungeonRewardsApiResponse>();
        if (answer.Reward is { } reward)
            GlobalDataManager.I.DungeonManager.OverwriteReward(reward);
        Pending.Tell(answer);
    }
}

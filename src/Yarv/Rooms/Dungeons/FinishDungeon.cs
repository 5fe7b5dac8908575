using System;
using System.Collections;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Ends the dungeon for the player.</summary>
public static class FinishDungeon
{
    static readonly PendingAnswer<FinishDungeonApiResponse> Pending = new();

    /// <summary>While the answer is awaited, a lost room can't be found again: the player returns to the title.</summary>
    /// <param name="complete">He has reached its end.</param>
    /// <returns>False without a room, and nobody is called then.</returns>
    public static bool Send(bool complete, Action? onReceive = null)
    {
        var room = MmoManager.I.MainRoom;
        if (!MmoManager.IsSendable(room))
            return false;
        Pending.Set(_ => onReceive?.Invoke());
        room.IsAutoConnect = room.IsExceptionOnReconnect = true;
        return room.SendReliable(new FinishDungeonApi { Param = { Complete = complete } });
    }

    /// <summary>Waits for the room if need be: without this message the player stays in a dungeon that is over.</summary>
    public static IEnumerator SendWhenPossible(bool complete)
    {
        while (!Send(complete))
            yield return null;
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        sender.IsAutoConnect = sender.IsExceptionOnReconnect = false;
        var answer = reader.ReadModel<FinishDungeonApiResponse>();
        if (answer.Complete && BattleSceneManager.IsValid)
            BattleSceneManager.I.OnDungeonClear(answer);
        Pending.Tell(answer);
    }
}

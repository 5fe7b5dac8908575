using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Asks the room for the time.</summary>
public static class SyncTime
{
    static readonly PendingAnswer<DateTime> Pending = new();

    /// <summary>Without a room nobody is called.</summary>
    public static void Send(Action<DateTime> action)
    {
        var room = MmoManager.I.MainRoom;
        if (!room.IsConnected())
            return;
        Pending.Set(action);
        room.SendUrgent(new SyncTimeApi { Param = { It = Now() } });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var now = Now();
        var answer = reader.ReadModel<SyncTimeApiResponse>();
        Pending.Tell(Estimate(answer, now));
    }

    /// <summary>The answer has taken half of the time since the question.</summary>
    /// <param name="now">By this machine's clock, in seconds since 1970, as the question had it.</param>
    public static DateTime Estimate(SyncTimeApiResponse answer, double now) =>
        DateTime.UnixEpoch.AddSeconds((now - answer.It) / 2 + answer.St);

    static double Now() => (TimeManager.Machine.GetUtcNow().UtcDateTime - DateTime.UnixEpoch).TotalSeconds;
}

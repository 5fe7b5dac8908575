using System;
using System.Collections;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Makes the room write through what it has counted, so that the web API knows it.</summary>
public static class FlushData
{
    /// <summary>Seconds that the room has for it.</summary>
    const double LongestWait = 5;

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

    /// <summary>Goes on when the room has done so, or doesn't answer in time.</summary>
    /// <param name="onDone">Only called when it has.</param>
    public static IEnumerator SendAndWait(FlushType type, Action? onDone = null)
    {
        var isDone = false;
        if (!Send(type, _ => isDone = true))
            yield break;
        for (var end = Clock.RealTime + LongestWait; !isDone && Clock.RealTime < end;)
            yield return null;
        if (isDone)
            onDone?.Invoke();
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) => Pending.Tell(reader.ReadModel<FlushDataApiResponse>());
}

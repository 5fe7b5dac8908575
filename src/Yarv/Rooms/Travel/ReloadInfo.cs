/*
 * Repeats a request to the main room until it answers that the reload is done. Send starts the
 * coroutine Ask, which puts a callback into Pending for each try and waits for OnReceive to pass
 * the answer on.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Tells the room that parts of the player's data have changed elsewhere.</summary>
public static class ReloadInfo
{
    /// <summary>After the first.</summary>
    const int RetryCount = 3;

    /// <summary>Seconds to wait for each answer.</summary>
    const double TimeOutDuration = 5;

    static readonly PendingAnswer<ReloadInfoApiResponse> Pending = new();

    /// <returns>False without a room, and nobody is called then.</returns>
    public static bool Send(IReadOnlyCollection<ReloadType>? types, Action? onComplete = null)
    {
        if (types is null or { Count: 0 } || !MmoManager.IsSendable(MmoManager.I.MainRoom))
            return false;
        // True only means that the asking has begun; onComplete follows later, if the room
        // confirms.
        MmoManager.I.Run(Ask(Wanted(types), onComplete));
        return true;
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) => Pending.Tell(reader.ReadModel<ReloadInfoApiResponse>());

    /// <summary>The user's record holds all the rest.</summary>
    internal static List<ReloadType> Wanted(IReadOnlyCollection<ReloadType> types)
    {
        List<ReloadType> wanted = [.. types];
        // User makes the other types needless, so [User, X] shrinks to [User].
        return wanted.Contains(ReloadType.User) ? [ReloadType.User] : wanted;
    }

    static IEnumerator Ask(List<ReloadType> types, Action? onComplete)
    {
        for (var tries = 0; tries <= RetryCount; tries++)
        {
            var room = MmoManager.I.MainRoom;
            // The room is looked up anew for each try. If it is gone, the asking ends with neither
            // onComplete nor the error dialog.
            if (!MmoManager.IsSendable(room))
                yield break;
            ReloadInfoApiResponse? answer = null;
            Pending.Set(received => answer = received);
            room.SendReliable(new ReloadInfoApi { Param = { Types = types } });
            for (var end = Clock.RealTime + TimeOutDuration; answer is null && Clock.RealTime < end;)
                yield return null;
            // An answer without Done leads to the next try at once, silence only after 5 seconds.
            // Four silent tries thus take about 20 seconds before the dialog opens.
            if (answer is { Done: true })
            {
                onComplete?.Invoke();
                yield break;
            }
        }

        UIManager.I.OpenTqxErrorDialog("", true);
    }
}

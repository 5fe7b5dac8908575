/*
 * Sends a meeting number to the main room and hands the caller either the room's answer or a
 * failure made here, so that he handles both in one callback.
 */
using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>Learns where a number leads that another player has shared.</summary>
public static class SearchMeetingNumber
{
    static readonly PendingAnswer<SearchMeetingNumberApiResponse> Pending = new();

    /// <inheritdoc cref="CreateMeetingNumber.Send"/>
    public static void Send(int number, Action<SearchMeetingNumberApiResponse> onComplete)
    {
        var room = MmoManager.I.MainRoom;
        var failure = new SearchMeetingNumberApiResponse { StatusCode = (int)StatusCode.ErrUnknown };
        if (!MmoManager.IsSendable(room))
        {
            // Called before Send returns, so the caller must be ready for it by then.
            onComplete(failure);
            return;
        }

        Pending.Set(onComplete);
        room.SendReliable(new SearchMeetingNumberApi { Param = { Number = number } });
        // Follows Pending.Set, since it is the callback stored there that failure is meant for.
        MmoManager.I.Run(Pending.GiveUp(room, failure));
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        Pending.Tell(reader.ReadModel<SearchMeetingNumberApiResponse>());
}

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
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
        {
            onComplete(new SearchMeetingNumberApiResponse { StatusCode = (int)StatusCode.ErrUnknown });
            return;
        }

        Pending.Set(onComplete);
        MmoManager.I.MainRoom.SendReliable(new SearchMeetingNumberApi { Param = { Number = number } });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        Pending.Tell(reader.ReadModel<SearchMeetingNumberApiResponse>());
}

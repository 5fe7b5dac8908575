using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>Gets a number by which others can travel to the same place.</summary>
public static class CreateMeetingNumber
{
    static readonly PendingAnswer<CreateMeetingNumberApiResponse> Pending = new();

    /// <summary>Without a room the answer is an unknown error, inside the call.</summary>
    public static void Send(int travelTo, Action<CreateMeetingNumberApiResponse> onComplete)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
        {
            onComplete(new CreateMeetingNumberApiResponse { StatusCode = (int)StatusCode.ErrUnknown });
            return;
        }

        Pending.Set(onComplete);
        MmoManager.I.MainRoom.SendReliable(new CreateMeetingNumberApi { Param = { TravelTo = travelTo } });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        Pending.Tell(reader.ReadModel<CreateMeetingNumberApiResponse>());
}

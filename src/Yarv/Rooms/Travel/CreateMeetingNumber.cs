using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>Gets a number by which others can travel to the same place.</summary>
public static class CreateMeetingNumber
{
    static readonly PendingAnswer<CreateMeetingNumberApiResponse> Pending = new();

    /// <summary>Without a room, or without an answer of it in time, the answer is an unknown error.</summary>
    public static void Send(int travelTo, Action<CreateMeetingNumberApiResponse> onComplete)
    {
        var room = MmoManager.I.MainRoom;
        var failure = new CreateMeetingNumberApiResponse { StatusCode = (int)StatusCode.ErrUnknown };
        if (!MmoManager.IsSendable(room))
        {
            onComplete(failure);
            return;
        }

        Pending.Set(onComplete);
        room.SendReliable(new CreateMeetingNumberApi { Param = { TravelTo = travelTo } });
        MmoManager.I.Run(Pending.GiveUp(room, failure));
    }

    /// <summary>The player doesn't go there after all, and nobody shall wait for him. There is no answer.</summary>
    public static void TakeBack(int travelTo)
    {
        if (MmoManager.IsValid && MmoManager.IsSendable(MmoManager.I.MainRoom))
            MmoManager.I.MainRoom.SendReliable(new CreateMeetingNumberApi { Param = { TravelTo = -travelTo } });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        Pending.Tell(reader.ReadModel<CreateMeetingNumberApiResponse>());
}

/*
 * Sends a travel request to the main room and settles it by whichever comes first: the room's
 * answer, a timeout or lost connection, or a send that fails at once. Send keeps the callback and
 * raises IsFastTravel; OnReceive and WaitForAnswer both act only while that flag is up. Each
 * outcome goes through End, which lowers the flag and tells the callback.
 */
using System;
using System.Collections;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>Asks the room to let the player travel. Its answer names the room to join there.</summary>
public static class UseFastTravel
{
    static readonly PendingAnswer<UseFastTravelApiResponse> Pending = new();

    static UseFastTravel() => World.OnReload(static () => IsFastTravel = false);

    /// <summary>The room has been asked and hasn't answered yet.</summary>
    public static bool IsFastTravel { get; private set; }

    /// <param name="onComplete">Also told when the room can't be asked or doesn't answer, with the status of an unknown error.</param>
    public static void SendFromTaxi(int travelTo, bool isMeeting, Action<UseFastTravelApiResponse> onComplete) =>
        Send(isMeeting ? TravelType.MeetingNumber : TravelType.Taxi, travelTo, onComplete);

    /// <inheritdoc cref="SendFromTaxi"/>
    public static void SendFromRespawn(Action<UseFastTravelApiResponse> onComplete) => Send(TravelType.Respawn, -1, onComplete);

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var answer = reader.ReadModel<UseFastTravelApiResponse>();
        // An answer after the timeout is dropped, since the caller has already been told of a
        // failure.
        if (!IsFastTravel)
            return;       // nobody waited that long

        // A success status without room or ticket counts as an error here.
        if (answer is { StatusCode: (int)StatusCode.AppStatusSuccess, Room: { } room, Ticket: { } ticket })
            MmoManager.I.SetAccessToken(sender.IsMain, MmoManager.ConvertRoomInf(room), ticket);
        else
            ShowError(answer);
        // Comes last, so that the callback finds the new access token set.
        End(answer);
    }

    static void Send(TravelType type, int travelTo, Action<UseFastTravelApiResponse> onComplete)
    {
        var manager = MmoManager.I;
        if (MmoManager.IsSendable(manager.SubRoom))
            manager.DisconnectFromSubRoom();
        // Has to precede the sending, because a failed send tells the callback right below.
        Pending.Set(onComplete);
        IsFastTravel = MmoManager.IsSendable(manager.MainRoom)
            && manager.MainRoom.SendReliable(new UseFastTravelApi { Param = { TravelType = type, TravelTo = travelTo } });
        if (IsFastTravel)
            manager.Run(WaitForAnswer(manager.MainRoom));
        else
            End(Failure());
    }

    static IEnumerator WaitForAnswer(Client room)
    {
        for (var waited = 0.0; IsFastTravel; waited += Clock.RealDelta)
        {
            // End lowers the flag, which stops the loop after one more frame.
            if (waited >= MmoManager.DefaultClientTimeoutTime || !room.IsConnected())
                End(Failure());
            yield return null;
        }
    }

    static UseFastTravelApiResponse Failure() => new() { StatusCode = (int)StatusCode.ErrUnknown };

    static void End(UseFastTravelApiResponse answer)
    {
        // Lowered before the callback runs, so that one which asks again at once keeps the flag of
        // its own Send.
        IsFastTravel = false;
        Pending.Tell(answer);
    }

    /// <summary>
    /// Shown for answers of the room only; a timeout reaches just the callback.
    /// </summary>
    static void ShowError(UseFastTravelApiResponse answer) => UIManager.I.OpenDialog(
        string.IsNullOrEmpty(answer.ErrorMessage) ? "不明なエラーです" : answer.ErrorMessage, DialogType.Yes, onCompleteClose: _ =>
        {
            if (answer.StatusCode == (int)StatusCode.ErrMeetingNeedUpdateData)
                ResourceVersion.SilentRelogin();
        });
}

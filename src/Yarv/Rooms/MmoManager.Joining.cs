using System;
using System.Collections;
using System.Globalization;
using System.Net;
using Dravik;
using Engine;
using Yarv.MMO.Room;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.MMO;

// How the player gets into a room.
public sealed partial class MmoManager
{
    /// <summary>Seconds in which the servers notice that the link before has ended. Nobody waits for them twice.</summary>
    const double PauseBeforeConnect = 1;

    const double JoinTimeoutTime = 1.5 * DefaultClientTimeoutTime;

    /// <summary>Joins the player's room. If it doesn't let him in, the servers are asked for another one.</summary>
    public void ConnectToJoinRoom(Action? onComplete = null) => ConnectToJoinRoom(
        MainRoom, onComplete, () => RequestRoom(
            MainRoom, () => ConnectToJoinRoom(MainRoom, onComplete, static () => UIManager.I.OpenTqxErrorDialog("", true))));

    /// <summary>Asks a room again and again until it has answered or its link is lost. After a first silence the player decides.</summary>
    /// <param name="patience">Seconds to wait for each answer.</param>
    /// <param name="silentTries">So often it is asked again before the player hears of it.</param>
    /// <param name="onGiveUp">The player doesn't want to go on. All rooms are left then.</param>
    internal IEnumerator AskUntilAnswered(
        MmoClient room, Action send, Func<bool> isAnswered, double patience, int silentTries, Action onGiveUp)
    {
        for (var tries = 0; !isAnswered(); tries++)
        {
            if (tries > silentTries)
                yield return AskPlayer(tries == silentTries + 1, onGiveUp);
            send();
            for (var waited = 0.0; waited < patience && !isAnswered(); waited += Clock.RealDelta)
            {
                if (!room.IsConnected())
                    yield break;
                yield return null;
            }
        }
    }

    static IEnumerator AskPlayer(bool isFirstTime, Action onGiveUp)
    {
        while (UIManager.I.IsOpenErrorDialog)
            yield return null;
        yield return new WaitForCallback(onRetry =>
        {
            if (isFirstTime)
                UIManager.I.OpenConnectionTimeoutDialog(onRetry, onGiveUp);
            else
                UIManager.I.OpenTqxErrorDialog(TemporaryMessageData.GetFromMaster(TemporaryMessageKey.NETWORK_CONNECTOR_LOST), true);
        });
    }

    internal static bool ParseRoomInfo(RoomInfo? info, out string host, out int port)
    {
        (host, port) = ("", 0);
        if (info?.Address.Split(':') is not [var name, var number, ..])
            return false;
        host = name;
        return name.Length > 0 && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out port)
            && port is > 0 and <= IPEndPoint.MaxPort;
    }

    /// <summary>Joins what the room's endpoint names. An attempt for that room that is under way ends, and nobody hears of it.</summary>
    void ConnectToJoinRoom(Client room, Action? onComplete, Action onError)
    {
        room.Joining?.Stop();
        room.Joining = Run(Join(room, onComplete, onError));
    }

    IEnumerator Join(Client room, Action? onComplete, Action onError)
    {
        if (!room.IsMain)
            yield return WaitSendable();
        if (room.IsJoinRoom && room.IsConnected())
        {
            onComplete?.Invoke();
            yield break;
        }

        UIManager.I.OpenLoadUI(PanelLoading.LoadState.Connect);
        try
        {
            room.Close();
            while (room.CurrentState != MmoClient.State.CLOSED || Clock.RealTime < room.EndedAt + PauseBeforeConnect
                || UIManager.I.IsOpenErrorDialog)
                yield return null;

            if (ParseRoomInfo(room.RoomInfo, out var host, out var port))
            {
                room.Connect(host, port);
                while (room.CurrentState == MmoClient.State.CONNECTING)
                    yield return null;
                if (room.CurrentState == MmoClient.State.CLOSED)
                    yield break;        // nobody is there: the player has read so, and goes back to the title
                yield return AskUntilAnswered(
                    room, () => JoinRoom.Send(room), () => room.JoinStatus is not null, JoinTimeoutTime, 0, onError);
            }
        }
        finally
        {
            if (UIManager.IsValid)
                UIManager.I.CloseLoadingUI();       // also when he turns back at the border, and the attempt ends
        }

        if (room.IsJoinRoom)
            onComplete?.Invoke();
        else
            onError();
    }

    /// <summary>Asks the servers which room the player belongs in. If they can't say, he returns to the title.</summary>
    void RequestRoom(MmoClient room, Action onAnswer, Action? onError = null) => Run(NetworkManager.Request(
        new RoomReconnectApi(), response =>
        {
            SetAccessToken(room.IsMain, response.Room, response.Ticket);
            onAnswer();
        }, error =>
        {
            onError?.Invoke();
            UIManager.I.OpenTqxErrorDialog(error);
        }));
}

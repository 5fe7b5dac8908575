using System;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The player lies there and wants to be rescued.</summary>
public static class RevivePcNotify
{
    static Action? pending;

    static RevivePcNotify() => World.OnReload(static () => pending = null);

    /// <param name="action">Runs once, when the room has answered about this player.</param>
    public static void Send(Action? action)
    {
        pending = action;
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
            return;
        var api = new RevivePcNotifyApi();
        MmoManager.I.MainRoom.SendUnreliable(api);
        if (MmoManager.IsSendable(MmoManager.I.SubRoom))
            MmoManager.I.SubRoom.SendUnreliable(api);
    }

    /// <summary>Comes about every player who lies there, and without a revival left it says nothing.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var progress = reader.ReadModel<RevivePcNotifyApiResponse>();
        if (progress.ReviveRemains == 0)
            return;

        var user = UserManager.I.FindUser(progress.UserId);
        if (user != null && user.HasMainChara && user.MainChara.IsDead())
            Show(user, progress);
        if (progress.UserId != UserManager.I.MyUserModel?.Id)
            return;
        var told = pending;
        pending = null;
        told?.Invoke();
    }

    static void Show(UserBase user, RevivePcNotifyApiResponse progress)
    {
        if (user.RescueGauge == null)
            user.ShowRescueCircle(progress);
        else
            user.RescueGauge.UpdateGaugeRatio(progress);
    }
}

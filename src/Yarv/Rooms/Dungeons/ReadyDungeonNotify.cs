using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>A member of the party is ready, or not any more.</summary>
public static class ReadyDungeonNotify
{
    /// <returns>False when nothing was sent.</returns>
    public static bool Send(bool complete) => MmoManager.IsSendable(MmoManager.I.MainRoom)
        && MmoManager.I.MainRoom.SendReliable(new ReadyDungeonNotifyApi { Param = { Ready = complete } });

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var notice = reader.ReadModel<ReadyDungeonNotifyApiParam>();
        GlobalDataManager.I.DungeonManager.UpdateReadyUser(notice.UserId, notice.Ready);
    }
}

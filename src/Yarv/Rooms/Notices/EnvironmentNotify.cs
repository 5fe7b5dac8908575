using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The room sets weather or time of day for a zone.</summary>
public static class EnvironmentNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var notice = reader.ReadModel<EnvironmentNotifyApiParam>();
        StageManager.I.SetEnvironmentNotify(notice.ZoneId, notice.EnvId, notice.WeatherId, notice.TimezoneId);
    }
}

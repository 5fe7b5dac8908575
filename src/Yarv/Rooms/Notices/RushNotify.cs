using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The boss rush begins, goes on or ends.</summary>
public static class RushNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.UpdateRushNotify(reader.ReadModel<RushNotifyApiParam>());
    }
}

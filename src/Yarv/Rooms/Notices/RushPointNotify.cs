using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Points in the boss rush.</summary>
public static class RushPointNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        if (BattleSceneManager.IsValid && BattleSceneManager.I.Panel != null)
            BattleSceneManager.I.Panel.UpdatePointViewParam(reader.ReadModel<RushPointNotifyApiParam>());
    }
}

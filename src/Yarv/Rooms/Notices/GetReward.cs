/*
 * Passes the reward to the battle scene; without a valid scene the notice is dropped and not even
 * read.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The player has won something.</summary>
public static class GetReward
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.UpdateRewardFromParam(reader.ReadModel<GetRewardApiParam>());
    }
}

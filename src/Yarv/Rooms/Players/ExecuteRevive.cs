/*
 * Finds the user by id, stores how many revivals he has left and passes him the revived
 * characters; an unknown user is ignored.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Characters of a player get up again.</summary>
public static class ExecuteRevive
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var revival = reader.ReadModel<ExecuteReviveApiParam>();
        var user = UserManager.I.FindUser(revival.UserId);
        if (user == null)
            return;
        user.ReviveRemains = revival.ReviveRemains;
        user.OnReviveCharacter(revival.ReviveUserCharas);
    }
}

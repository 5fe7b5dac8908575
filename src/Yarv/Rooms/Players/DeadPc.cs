/*
 * Stores how many revivals a user has left, and for this player the expiry as well.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>A player's character has fallen.</summary>
public static class DeadPc
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var notice = reader.ReadModel<DeadPcNotifyApiParam>();
        var user = UserManager.I.FindUser(notice.UserId);
        if (user != null)
            user.ReviveRemains = notice.ReviveRemains;
        // This client keeps a single expiry, so another player's mustn't overwrite it.
        if (notice.UserId == UserManager.I.MyUserModel?.Id)
            MmoManager.I.ReviveExpires = notice.ReviveExpires;
    }
}

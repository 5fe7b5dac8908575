using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Somebody has left a room.</summary>
public static class LeaveRoom
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var userId = reader.ReadModel<LeaveNotifyApiParam>().UserId;
        if (userId == UserManager.I.MyUserModel?.Id)
        {
            MmoManager.I.OnLeaveReconnection(sender);
            return;
        }

        UserManager.I.RemoveReservationUsers(userId);
        if (UserManager.I.FindUser(userId) is NetworkUser other)
            Forget(other, sender.IsMain);
    }

    /// <summary>The player isn't heard of in that room any more. One who is in neither goes.</summary>
    internal static void Forget(NetworkUser other, bool isMainRoom)
    {
        if (isMainRoom)
            other.IsReceiveMainRoom = false;
        else
            other.IsReceiveSubRoom = false;
        if (!other.IsReceiveMainRoom && !other.IsReceiveSubRoom)
            other.IsRemove = true;
    }
}

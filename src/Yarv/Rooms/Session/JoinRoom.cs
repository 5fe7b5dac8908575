/*
 * Sends the ticket and room id of a client, and turns the answer into a JoinStatus on that same
 * client. Only an answer that passes Check marks the room as joined; after a refusal the room
 * type, IsJoinRoom and IsRoomOwner stay as they were.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Admits the player to a room by his ticket.</summary>
public static class JoinRoom
{
    public enum JoinRoomErrorStatus
    {
        None = 0,
        UnMatchRoomId = 1,
        UnMatchRoomKey = 2,
        UnMatchRoomType = 3,
    }

    /// <summary>The answer stands in <see cref="MmoClient.JoinStatus"/>.</summary>
    public static void Send(Client sender) =>
        sender.SendReliable(new JoinRoomApi { Param = { Ticket = sender.Ticket, RoomId = sender.RoomID } });

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var answer = reader.ReadModel<JoinRoomApiResponse>();
        sender.JoinStatus = Check(answer, sender.RoomID);
        if (sender.JoinStatus != JoinRoomErrorStatus.None)
            return;
        (sender.CurrentRoomType, sender.IsJoinRoom) = (answer.Type, true);
        MmoManager.I.IsRoomOwner = answer.OwnerUser == UserManager.I.MyUserModel?.Id;
    }

    /// <summary>
    /// The first mismatch decides: an Undefined type together with a Key of 0 gives
    /// UnMatchRoomType. An empty Id is refused even if roomId is empty too.
    /// </summary>
    public static JoinRoomErrorStatus Check(JoinRoomApiResponse answer, string roomId) =>
        answer.Type == RoomType.Undefined ? JoinRoomErrorStatus.UnMatchRoomType
        : answer.Key <= 0 ? JoinRoomErrorStatus.UnMatchRoomKey
        : string.IsNullOrEmpty(answer.Id) || answer.Id != roomId ? JoinRoomErrorStatus.UnMatchRoomId
        : JoinRoomErrorStatus.None;
}

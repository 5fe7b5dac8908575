using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Asks the player's room for the one behind its border.</summary>
public static class GetNextRoom
{
    /// <param name="zoneId">Of the field behind the border.</param>
    public static void Send(Vector2 pos, int zoneId)
    {
        var room = MmoManager.I.MainRoom;
        room.SendReliable(new GetNextRoomApi { Param = { MapGroupId = room.GroupId, ZoneId = zoneId, Pos = pos.ToList() } });
    }

    /// <summary>A room of another province can't be walked into: the stage is built anew.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var answer = reader.ReadModel<GetNextRoomApiResponse>();
        if (answer is not { Room: { } room, Ticket: { } ticket })
            return;

        var info = MmoManager.ConvertRoomInf(room);
        if (answer.ProvinceId == GlobalDataManager.I.CurrentProvinceID)
            MmoManager.I.JoinNeighbour(info, ticket, answer.MapGroupId, answer.FieldId);
        else
        {
            MmoManager.I.SetAccessToken(sender.IsMain, info, ticket);
            BattleSceneManager.RefreshStage();
        }
    }
}

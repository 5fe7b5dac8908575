using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>What a party does besides playing: getting ready, looking at its finds, and leaving.</summary>
static class DungeonOperations
{
    public static void Add(OperationTable table)
    {
        table.Add<ReadyDungeonNotifyApi, ReadyDungeonNotifyApiParam>((member, message, _) => member.Room.Dungeon?.OnReady(member, message.Ready));
        table.Answer<GetDungeonRewardsApi, GetDungeonRewardsApiParam>((member, _) => new GetDungeonRewardsApiResponse
        {
            Reward = member.Room.Dungeon?.FindsOf(member.Player),
        });
        table.Answer<FinishDungeonApi, FinishDungeonApiParam>(Finish);
    }

    /// <summary>The player goes on where he left the field, or else where he would come back to life.</summary>
    static FinishDungeonApiResponse Finish(Member member, FinishDungeonApiParam message)
    {
        var (player, world) = (member.Player, member.Room.Game.World);
        if (member.Room.Dungeon is not { } run)
            return new();
        var result = run.End(player, message.Complete);
        if (!message.Complete)
            member.Room.Withdraw(member);
        var place = player.Place;
        var province = member.Room.World.ProvinceId;
        var field = world.RoomsOfWorld.Find(room => room.RoomType == (int)RoomType.Field && room.ProvinceId == province);
        (place.ZoneId, place.Pos) = place.FieldZoneId != 0
            ? (place.FieldZoneId, place.FieldPos)
            : world.TravelOrStart(place.RespawnTravelId, field ?? world.FirstRoom);
        place.Characters.Clear();
        member.Room.Rooms.Changed(player);
        return result;
    }
}

using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Where the player goes on.</summary>
[Model]
partial class PlayerPlace
{
    [Key(1)] public int ZoneId { get; set; }

    /// <summary>x, then y, in the province.</summary>
    [Key(2)] public List<float> Pos { get; set; } = [0, 0];

    /// <summary>The owned character last played; 0 for the leader.</summary>
    [Key(3)] public long CharaId { get; set; }

    /// <summary>As they were last seen in the field. Whoever isn't here is well.</summary>
    [Key(4)] public List<ResumeCharacter> Characters { get; set; } = [];

    /// <summary>The stop where the player comes back to life; 0 for where he began.</summary>
    [Key(5)] public int RespawnTravelId { get; set; }

    /// <summary>Where the last taxi was taken, to ride back to; 0 for none.</summary>
    [Key(6)] public int RideZoneId { get; set; }

    [Key(7)] public List<float> RidePos { get; set; } = [0, 0];

    /// <summary>Where the player left the open field for a dungeon; 0 for nowhere.</summary>
    [Key(8)] public int FieldZoneId { get; set; }

    [Key(9)] public List<float> FieldPos { get; set; } = [0, 0];

    public void KeepWayBack() => (FieldZoneId, FieldPos) = (ZoneId, Pos);

    /// <summary>At the entrance of a dungeon, with everybody well.</summary>
    /// <param name="place">In the row in which a party stands.</param>
    public void BeginIn(WorldRoom room, int place)
    {
        const float stride = 2;
        (ZoneId, Pos) = (room.StartZoneId, [room.StartPos[0] + stride * place, room.StartPos[1]]);
        HealAll();
    }

    /// <summary>Back to where a dungeon began, with everybody well. Who has never been in the field begins there.</summary>
    public void LeaveDungeon(WorldData world)
    {
        var province = world.RoomOf(ZoneId).ProvinceId;
        var field = world.RoomsOfWorld.Find(room => room.RoomType == (int)RoomType.Field && room.ProvinceId == province);
        (ZoneId, Pos) = FieldZoneId != 0 ? (FieldZoneId, FieldPos) : world.TravelOrStart(RespawnTravelId, field ?? world.FirstRoom);
        HealAll();
    }

    /// <summary>Whoever has stood in for a fallen one makes room for the leader again.</summary>
    void HealAll()
    {
        if (Characters.Exists(character => character.Hp == 0 && character.Id != CharaId))
            CharaId = 0;
        Characters.Clear();
    }
}

using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>How a dungeon is played.</summary>
[Model]
public partial class WorldDungeon
{
    /// <summary>A <see cref="MasterDungeon"/>.</summary>
    [Key(1)] public int DungeonId { get; set; }

    /// <summary>The <see cref="WorldRoom"/> that holds its maps and start.</summary>
    [Key(2)] public int RoomId { get; set; }

    /// <summary>The enemy whose end clears the dungeon; 0 where the waves do.</summary>
    [Key(3)] public int BossEnemyId { get; set; }

    [Key(4)] public List<WorldWave> Waves { get; set; }

    /// <summary>The door before which the party waits, by its number in the room; 0 for none.</summary>
    [Key(6)] public int DoorId { get; set; }

    /// <summary>The dungeon that must be cleared first; 0 for none. In the same group, it is the floor before.</summary>
    [Key(5)] public int ClearedDungeonId { get; set; }

    /// <summary>That the enemies have above those in the room.</summary>
    [Key(7)] public int Levels { get; set; }

    /// <summary>An event brings it: the school lists it, too.</summary>
    [Key(8)] public bool IsOfEvent { get; set; }
}

/*
 * Holds the answer of the dungeon list call: master, user and event dungeons, the wait before the
 * next request, and the ids of the active bonus groups.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonListApiResponse
{
    [Key(1)] public List<MasterDungeon> MasterDungeons { get; set; }
    [Key(2)] public List<UserDungeon> UserDungeons { get; set; }
    [Key(3)] public List<MasterDungeon> EventDungeons { get; set; }

    /// <summary>When an open list asks again; negative for never.</summary>
    [Key(4)] public int SecondBeforeNextAccess { get; set; }

    [Key(5)] public List<int> ActiveBonusGroupIds { get; set; }
}

/*
 * Declares the /dungeon/list call, which sends a group id and a bonus event id. The answer keeps
 * master data, the user's own dungeon records and event dungeons in separate lists, and tells an
 * open list when to ask again.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/list")]
public partial class DungeonListApi : ProtoGenApi<DungeonListApiResponse>;

[Model]
public partial class DungeonListApiParam
{
    [Key(1)] public int GroupId { get; set; }
    [Key(2)] public int BonusEventId { get; set; }
}

[Model]
public partial class DungeonListApiResponse
{
    [Key(1)] public List<MasterDungeon> MasterDungeons { get; set; }
    [Key(2)] public List<UserDungeon> UserDungeons { get; set; }
    /// <summary>
    /// Same record type as MasterDungeons, but a list of its own.
    /// </summary>
    [Key(3)] public List<MasterDungeon> EventDungeons { get; set; }

    /// <summary>When an open list asks again; negative for never.</summary>
    [Key(4)] public int SecondBeforeNextAccess { get; set; }

    [Key(5)] public List<int> ActiveBonusGroupIds { get; set; }
}

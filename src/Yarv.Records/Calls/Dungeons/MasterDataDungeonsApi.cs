/*
 * Declares the /master-data/dungeons call, which sends a list of dungeon ids and gets back master
 * records of dungeons.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/master-data/dungeons")]
public partial class MasterDataDungeonsApi : ProtoGenApi<MasterDataDungeonsApiResponse>;

[Model]
public partial class MasterDataDungeonsApiParam
{
    [Key(1)] public List<int> DungeonIds { get; set; }
}

[Model]
public partial class MasterDataDungeonsApiResponse
{
    [Key(1)] public List<MasterDungeon> Dungeons { get; set; }
}

/*
 * Holds the request of the dungeon master data call: dungeon ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterDataDungeonsApiParam
{
    [Key(1)] public List<int> DungeonIds { get; set; }
}

/*
 * Holds the answer of the dungeon master data call: dungeon records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterDataDungeonsApiResponse
{
    [Key(1)] public List<MasterDungeon> Dungeons { get; set; }
}

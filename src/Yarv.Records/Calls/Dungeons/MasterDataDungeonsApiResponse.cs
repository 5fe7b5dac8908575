using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterDataDungeonsApiResponse
{
    [Key(1)] public List<MasterDungeon> Dungeons { get; set; }
}

using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolMasterApiResponse
{
    [Key(1)] public List<VersionedMasterData> VersionedDataList { get; set; }
}

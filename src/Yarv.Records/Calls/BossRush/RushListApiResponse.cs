using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushListApiResponse
{
    [Key(1)] public List<RushInfo> RushInfoList { get; set; }
}

using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreOpenAllApiParam
{
    [Key(1)] public List<long> UserCoreIds { get; set; }
}

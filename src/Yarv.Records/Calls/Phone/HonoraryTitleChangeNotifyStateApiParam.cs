using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class HonoraryTitleChangeNotifyStateApiParam
{
    [Key(1)] public List<int> NotifiedHonoraryTitleIds { get; set; }
}

using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DebugMasterDataApiParam
{
    /// <summary>The tables wanted, named like the lists of the answer.</summary>
    [Key(1)] public List<string> MasterNameList { get; set; }
}

using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/version")]
public partial class SchoolVersionApi : ProtoGenApi<SchoolVersionApiResponse>;

[Model]
public partial class SchoolVersionApiParam;

[Model]
public partial class SchoolVersionApiResponse
{
    /// <summary>The current version of every master table.</summary>
    [Key(1)] public List<VersionedMasterDataVersion> Versions { get; set; }
}

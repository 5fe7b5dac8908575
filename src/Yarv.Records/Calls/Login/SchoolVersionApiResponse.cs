using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolVersionApiResponse
{
    /// <summary>The current version of every master table.</summary>
    [Key(1)] public List<VersionedMasterDataVersion> Versions { get; set; }
}

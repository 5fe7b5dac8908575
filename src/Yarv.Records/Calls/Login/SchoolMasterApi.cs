/*
 * Declares the call to /school/master, which sends table names and returns the tables themselves.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/master")]
public partial class SchoolMasterApi : ProtoGenApi<SchoolMasterApiResponse>;

[Model]
public partial class SchoolMasterApiParam
{
    /// <summary>The names of the tables wanted.</summary>
    [Key(1)] public List<string> Tables { get; set; }
}

[Model]
public partial class SchoolMasterApiResponse
{
    /// <summary>
    /// Each entry carries its own name and version, so match tables by name, not by position.
    /// </summary>
    [Key(1)] public List<VersionedMasterData> VersionedDataList { get; set; }
}

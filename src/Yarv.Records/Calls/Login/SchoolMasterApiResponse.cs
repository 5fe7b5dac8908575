/*
 * Delivers master tables, each with its name, version and data.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolMasterApiResponse
{
    [Key(1)] public List<VersionedMasterData> VersionedDataList { get; set; }
}

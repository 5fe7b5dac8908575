using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolMasterApiParam
{
    /// <summary>The names of the tables wanted.</summary>
    [Key(1)] public List<string> Tables { get; set; }
}

using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolStartUpApiResponse
{
    [Key(1)] public List<WebviewUrl> WebviewUrlList { get; set; }
}

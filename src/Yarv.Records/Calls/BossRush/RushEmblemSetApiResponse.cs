using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushEmblemSetApiResponse
{
    [Key(1)] public List<UserEmblem> UserEmblemList { get; set; }
}

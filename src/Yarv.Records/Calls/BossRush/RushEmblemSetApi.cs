/*
 * Defines the /rush/emblem-set call: the request names one user emblem by its id, the answer is a
 * list of them.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/emblem-set")]
public partial class RushEmblemSetApi : ProtoGenApi<RushEmblemSetApiResponse>;

[Model]
public partial class RushEmblemSetApiParam
{
    [Key(1)] public long UserEmblemId { get; set; }
}

[Model]
public partial class RushEmblemSetApiResponse
{
    [Key(1)] public List<UserEmblem> UserEmblemList { get; set; }
}

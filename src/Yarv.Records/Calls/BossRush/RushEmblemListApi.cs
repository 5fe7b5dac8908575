/*
 * Defines the /rush/emblem-list call, which sends no fields and gets back the user's emblems as a
 * list.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/emblem-list")]
public partial class RushEmblemListApi : ProtoGenApi<RushEmblemListApiResponse>;

[Model]
public partial class RushEmblemListApiParam;

[Model]
public partial class RushEmblemListApiResponse
{
    [Key(1)] public List<UserEmblem> UserEmblemList { get; set; }
}

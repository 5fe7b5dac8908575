/*
 * Defines the /rush/list call, which sends no fields and gets back a list of rushes.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/list")]
public partial class RushListApi : ProtoGenApi<RushListApiResponse>;

[Model]
public partial class RushListApiParam;

[Model]
public partial class RushListApiResponse
{
    [Key(1)] public List<RushInfo> RushInfoList { get; set; }
}

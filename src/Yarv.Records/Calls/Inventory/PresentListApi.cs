/*
 * Declares the call to /present/list, which asks for one page by number and gets its presents back
 * with the page number, the highest page and a total.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/present/list")]
public partial class PresentListApi : ProtoGenApi<PresentListApiResponse>;

[Model]
public partial class PresentListApiParam
{
    [Key(1)] public int Page { get; set; }
}

[Model]
public partial class PresentListApiResponse
{
    [Key(1)] public List<UserPresent> UserPresents { get; set; }
    [Key(2)] public int Page { get; set; }
    [Key(3)] public int MaxPage { get; set; }
    [Key(4)] public int TotalNum { get; set; }
}

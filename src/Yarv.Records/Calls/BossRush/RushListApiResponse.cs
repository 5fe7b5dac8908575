/*
 * Answer to /rush/list: one list with the rushes' details.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushListApiResponse
{
    [Key(1)] public List<RushInfo> RushInfoList { get; set; }
}

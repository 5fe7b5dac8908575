/*
 * Carries the active phone badges, one app per entry, and a news id.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class OmbrPhoneGetBadgeListApiResponse
{
    [Key(1)] public List<PhoneBadgeStatus> ActiveBadgeList { get; set; }
    [Key(2)] public int MasterNewsId { get; set; }
}

/*
 * Fetches the badges for the phone's apps and a news id in one call without parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ombr-phone/get-badge-list")]
public partial class OmbrPhoneGetBadgeListApi : ProtoGenApi<OmbrPhoneGetBadgeListApiResponse>;

[Model]
public partial class OmbrPhoneGetBadgeListApiParam;

[Model]
public partial class OmbrPhoneGetBadgeListApiResponse
{
    /// <summary>
    /// Each entry names its app, so look badges up by AppType and not by position.
    /// </summary>
    [Key(1)] public List<PhoneBadgeStatus> ActiveBadgeList { get; set; }
    [Key(2)] public int MasterNewsId { get; set; }
}

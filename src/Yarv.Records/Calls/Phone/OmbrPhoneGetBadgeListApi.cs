using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ombr-phone/get-badge-list")]
public partial class OmbrPhoneGetBadgeListApi : ProtoGenApi<OmbrPhoneGetBadgeListApiResponse>;

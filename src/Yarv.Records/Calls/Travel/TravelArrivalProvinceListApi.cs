using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/arrival-province-list")]
public partial class TravelArrivalProvinceListApi : ProtoGenApi<TravelArrivalProvinceListApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/add-arrival-province")]
public partial class TravelAddArrivalProvinceApi : ProtoGenApi<TravelAddArrivalProvinceApiResponse>;

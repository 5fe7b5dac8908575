using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/release-fast-travel")]
public partial class TravelReleaseFastTravelApi : ProtoGenApi<TravelReleaseFastTravelApiResponse>;

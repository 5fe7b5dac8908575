using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/list")]
public partial class TravelListApi : ProtoGenApi<TravelListApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ability/list")]
public partial class AbilityListApi : ProtoGenApi<AbilityListApiResponse>;

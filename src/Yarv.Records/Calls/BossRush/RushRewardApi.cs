using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/reward")]
public partial class RushRewardApi : ProtoGenApi<RushRewardApiResponse>;

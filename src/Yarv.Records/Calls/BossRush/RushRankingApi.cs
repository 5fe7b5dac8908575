using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/ranking")]
public partial class RushRankingApi : ProtoGenApi<RushRankingApiResponse>;

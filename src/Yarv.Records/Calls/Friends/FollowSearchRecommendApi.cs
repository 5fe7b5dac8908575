using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/search-recommend")]
public partial class FollowSearchRecommendApi : ProtoGenApi<FollowSearchRecommendApiResponse>;

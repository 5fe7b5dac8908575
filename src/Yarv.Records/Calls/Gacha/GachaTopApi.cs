using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gacha/top")]
public partial class GachaTopApi : ProtoGenApi<GachaTopApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/top")]
public partial class CraftTopApi : ProtoGenApi<CraftTopApiResponse>;

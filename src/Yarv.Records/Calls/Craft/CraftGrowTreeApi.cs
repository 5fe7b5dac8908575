using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/grow-tree")]
public partial class CraftGrowTreeApi : ProtoGenApi<CraftGrowTreeApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gacha/draw")]
public partial class GachaDrawApi : ProtoGenApi<GachaDrawApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/profile")]
public partial class CharaProfileApi : ProtoGenApi<CharaProfileApiResponse>;

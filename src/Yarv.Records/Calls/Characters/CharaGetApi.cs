using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/get")]
public partial class CharaGetApi : ProtoGenApi<CharaGetApiResponse>;

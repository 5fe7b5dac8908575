using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/list")]
public partial class CharaListApi : ProtoGenApi<CharaListApiResponse>;

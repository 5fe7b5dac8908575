using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/add-first-chara")]
public partial class UserAddFirstCharaApi : ProtoGenApi<UserAddFirstCharaApiResponse>;

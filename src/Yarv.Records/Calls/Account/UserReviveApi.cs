using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/revive")]
public partial class UserReviveApi : ProtoGenApi<UserReviveApiResponse>;

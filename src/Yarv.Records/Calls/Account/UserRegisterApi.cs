using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/register")]
public partial class UserRegisterApi : ProtoGenApi<UserRegisterApiResponse>;

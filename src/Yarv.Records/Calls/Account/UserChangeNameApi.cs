using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/change-name")]
public partial class UserChangeNameApi : ProtoGenApi<UserChangeNameApiResponse>;

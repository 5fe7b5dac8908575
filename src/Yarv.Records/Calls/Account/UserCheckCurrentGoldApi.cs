using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/check-current-gold")]
public partial class UserCheckCurrentGoldApi : ProtoGenApi<UserCheckCurrentGoldApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/set-stopper")]
public partial class UserSettingSetStopperApi : ProtoGenApi<UserSettingSetStopperApiResponse>;

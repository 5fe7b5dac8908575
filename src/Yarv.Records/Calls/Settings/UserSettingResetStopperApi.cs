using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/reset-stopper")]
public partial class UserSettingResetStopperApi : ProtoGenApi<UserSettingResetStopperApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/reset-parental-password")]
public partial class UserSettingResetParentalPasswordApi : ProtoGenApi<UserSettingResetParentalPasswordApiResponse>;

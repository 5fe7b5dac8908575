using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/update-parental-password")]
public partial class UserSettingUpdateParentalPasswordApi : ProtoGenApi<UserSettingUpdateParentalPasswordApiResponse>;

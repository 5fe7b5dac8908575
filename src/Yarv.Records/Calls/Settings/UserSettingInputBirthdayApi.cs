using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/input-birthday")]
public partial class UserSettingInputBirthdayApi : ProtoGenApi<UserSettingInputBirthdayApiResponse>;

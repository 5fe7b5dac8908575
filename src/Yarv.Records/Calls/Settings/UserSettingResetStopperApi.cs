/*
 * Declares the reset-stopper call: its request has no fields, and the reply holds a lone success
 * flag.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/reset-stopper")]
public partial class UserSettingResetStopperApi : ProtoGenApi<UserSettingResetStopperApiResponse>;

[Model]
public partial class UserSettingResetStopperApiParam;

[Model]
public partial class UserSettingResetStopperApiResponse
{
    [Key(1)] public bool Success { get; set; }
}

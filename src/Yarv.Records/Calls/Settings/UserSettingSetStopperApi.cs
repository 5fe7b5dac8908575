/*
 * Declares the set-stopper call: the request carries no value to set, and the reply holds a lone
 * success flag.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/set-stopper")]
public partial class UserSettingSetStopperApi : ProtoGenApi<UserSettingSetStopperApiResponse>;

[Model]
public partial class UserSettingSetStopperApiParam;

[Model]
public partial class UserSettingSetStopperApiResponse
{
    [Key(1)] public bool Success { get; set; }
}

/*
 * Defines the /user/check-current-gold call, which sends no fields and gets back the amount of
 * gold.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/check-current-gold")]
public partial class UserCheckCurrentGoldApi : ProtoGenApi<UserCheckCurrentGoldApiResponse>;

[Model]
public partial class UserCheckCurrentGoldApiParam;

[Model]
public partial class UserCheckCurrentGoldApiResponse
{
    [Key(1)] public int CurrentGold { get; set; }
}

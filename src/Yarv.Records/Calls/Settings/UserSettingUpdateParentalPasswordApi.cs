using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/update-parental-password")]
public partial class UserSettingUpdateParentalPasswordApi : ProtoGenApi<UserSettingUpdateParentalPasswordApiResponse>;

/// <summary>Turns the parental lock on. The server compares the two entries.</summary>
[Model]
public partial class UserSettingUpdateParentalPasswordApiParam
{
    [Key(1, Secret = true)] public string Password { get; set; }
    [Key(2, Secret = true)] public string ConfirmPassword { get; set; }
}

[Model]
public partial class UserSettingUpdateParentalPasswordApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public StatusCode StatusCode { get; set; }

    /// <summary>Tells the player why it failed.</summary>
    [Key(3)] public string StatusMessage { get; set; }
}

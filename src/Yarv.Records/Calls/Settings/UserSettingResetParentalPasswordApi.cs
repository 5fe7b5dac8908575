/*
 * Declares the call that turns the parental lock off: the request carries the password, and the
 * reply pairs a success flag with a code and a text.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/reset-parental-password")]
public partial class UserSettingResetParentalPasswordApi : ProtoGenApi<UserSettingResetParentalPasswordApiResponse>;

/// <summary>Turns the parental lock off.</summary>
[Model]
public partial class UserSettingResetParentalPasswordApiParam
{
    [Key(1, Secret = true)] public string Password { get; set; }
}

[Model]
public partial class UserSettingResetParentalPasswordApiResponse
{
    [Key(1)] public bool Success { get; set; }
    /// <summary>
    /// The outcome as a code that a program can branch on; StatusMessage puts it in words.
    /// </summary>
    [Key(2)] public StatusCode StatusCode { get; set; }

    /// <summary>Tells the player why it failed.</summary>
    [Key(3)] public string StatusMessage { get; set; }
}

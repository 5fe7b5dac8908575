/*
 * Declares the call that sends the player's year and month of birth; the reply says whether it
 * succeeded and whether the chat is open to them.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user-setting/input-birthday")]
public partial class UserSettingInputBirthdayApi : ProtoGenApi<UserSettingInputBirthdayApiResponse>;

/// <summary>The birthday without its day.</summary>
[Model]
public partial class UserSettingInputBirthdayApiParam
{
    [Key(1)] public int Year { get; set; }
    [Key(2)] public int Month { get; set; }
}

[Model]
public partial class UserSettingInputBirthdayApiResponse
{
    /// <summary>
    /// Reports on the call itself; CanMessage answers separately about the chat.
    /// </summary>
    [Key(1)] public bool Success { get; set; }

    /// <summary>The player may use the chat.</summary>
    [Key(2)] public bool CanMessage { get; set; }
}

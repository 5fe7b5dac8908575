/*
 * Registers the handlers for a player's purchase stopper and parental password. The stopper calls
 * set or clear a flag in the player's settings, while the password calls go through ParentalLock.
 * Those two also hand the table a selector for the password, and their handlers pass the resulting
 * hash to the lock.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What parents decide: whether anything can be bought, and with which password.</summary>
static class SettingCalls
{
    const int PasswordLength = 4;

    public static void Add(CallTable calls)
    {
        calls.Add((UserSettingSetStopperApi _, Player player) =>
        {
            player.State.Setting.StopperFlag = true;
            return new UserSettingSetStopperApiResponse { Success = true };
        });
        calls.Add((UserSettingResetStopperApi _, Player player) =>
        {
            player.State.Setting.StopperFlag = false;
            return new UserSettingResetStopperApiResponse { Success = true };
        });
        calls.Add(static (UserSettingUpdateParentalPasswordApi call) => call.Param.Password, (call, player, hash) =>
        {
            // Length and confirmation come first, so "123" or a mistyped repeat never reaches
            // Close. An empty refusal stands for success below.
            var refusal = call.Param.Password is not { Length: PasswordLength } password || password != call.Param.ConfirmPassword
                ? "パスワードが一致しません。"
                : player.ParentalLock.Close(hash) ? "" : "パスワードは、もう決まっています。";
            return new UserSettingUpdateParentalPasswordApiResponse { Success = refusal == "", StatusMessage = refusal };
        });
        calls.Add(static (UserSettingResetParentalPasswordApi call) => call.Param.Password, (_, player, hash) =>
        {
            var isRight = player.ParentalLock.Remove(hash);
            return new UserSettingResetParentalPasswordApiResponse { Success = isRight, StatusMessage = isRight ? "" : "パスワードがちがいます。" };
        });
    }
}

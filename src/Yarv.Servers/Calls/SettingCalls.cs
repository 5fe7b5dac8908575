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
        calls.Add((UserSettingUpdateParentalPasswordApi call, Player player) =>
        {
            var password = call.Param.Password ?? "";
            if (password.Length != PasswordLength || password != call.Param.ConfirmPassword)
                return new UserSettingUpdateParentalPasswordApiResponse { StatusMessage = "パスワードが一致しません。" };
            player.State.ParentalPasswordHash = Passwords.HashOf(player, password);
            player.State.Setting.ParentalFlag = true;
            return new UserSettingUpdateParentalPasswordApiResponse { Success = true, StatusMessage = "" };
        });
        calls.Add((UserSettingResetParentalPasswordApi call, Player player) =>
        {
            if (!Opens(player, call.Param.Password))
                return new UserSettingResetParentalPasswordApiResponse { StatusMessage = "パスワードがちがいます。" };
            (player.State.ParentalPasswordHash, player.State.Setting.ParentalFlag) = ("", false);
            return new UserSettingResetParentalPasswordApiResponse { Success = true, StatusMessage = "" };
        });
    }

    /// <summary>That is the parents' password.</summary>
    public static bool Opens(Player player, string? password) => Passwords.HashOf(player, password) == player.State.ParentalPasswordHash;
}

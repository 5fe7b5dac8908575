/*
 * Links the account to the player's id at the game service, and shows or creates the number that
 * moves it to another device. Neither button does anything without such an id. Each request is a
 * coroutine that holds the app's input lock, and the State text in the answer decides which dialog
 * follows. If there is no number yet, ShowNumber opens a password form, whose callback starts
 * CreateNumber.
 */
using System.Collections;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Gets the account ready to move to another device.</summary>
public sealed class PanelSmartPhoneOptionAccount : PanelSmartPhoneOptionContentBase
{
    /// <summary>Links the account to the game service in which the player is signed in.</summary>
    public void OnClickEntryAccount()
    {
        if (GameService.TryGetPlayerId(out var id))
            Run(Register(id));
    }

    /// <summary>Shows the number, or lets the player choose a password for a new one.</summary>
    public void OnClickIssueTakeoverNumber()
    {
        if (GameService.TryGetPlayerId(out _))
            Run(ShowNumber());
    }

    static void Tell(string message) => UIManager.I.OpenDialog(message, DialogType.Close);

    /// <summary>In groups of three, as the other device asks for it.</summary>
    static void Tell(string number, string expireAt) =>
        Tell(MessageManager.I.Get(MessageKey.OPTION_MIGNATION_SUCCESS, string.Join(' ', number.Chunk(3).Select(static part => new string(part))), expireAt));

    IEnumerator Register(string playerId)
    {
        using var input = Parent.InputLocker.Hold(this);
        yield return NetworkManager.Request(new AdvancedRegisterAccountApi { Param = { PlayerId = playerId, Key = UnixTime.Now } }, static answer =>
        {
            // The first state means that the link existed already, the second that it has now been
            // made.
            if (answer.State == "registered")
                Tell("移行登録済みです。");
            else if (answer.State == "registration")
                Tell("移行登録を完了しました。");
        });
    }

    IEnumerator ShowNumber()
    {
        using var input = Parent.InputLocker.Hold(this);
        yield return NetworkManager.Request(new AdvancedGetMigrationNumberApi(), answer =>
        {
            // The number is cut into threes for reading: 123456789 is shown as 123 456 789, and a
            // remainder forms a shorter last group.
            if (answer.State == "found")
                Tell(answer.MigrationNumber, answer.ExpireAt);
            else if (answer.State == "not_found")
                Parent.ShowPanel<PanelSmartPhoneOptionPasswordForm>(
                    form => form.OnEntered = password => Run(CreateNumber(password)));
            else
                Tell("エラー");
        });
    }

    IEnumerator CreateNumber(string password)
    {
        // Takes a lock of its own, since the one in ShowNumber ends with that coroutine, soon
        // after the form is opened.
        using var input = Parent.InputLocker.Hold(this);
        var call = new AdvancedCreateMigrationNumberApi
        {
            Param = { PlayerId = GameService.PlayerId, Password = password, ConfirmPassword = password },
        };
        yield return NetworkManager.Request(call, static answer =>
        {
            // The state invalid_retry is handled like success: its number and expiry are shown
            // too.
            if (answer.State is "success" or "invalid_retry")
                Tell(answer.MigrationNumber, answer.ExpireAt);
            else
                Tell("エラー");
        });
    }
}

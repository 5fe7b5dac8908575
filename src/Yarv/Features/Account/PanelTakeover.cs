/*
 * Moves an account to this device by one of two routes, the linked game service or an issued
 * number with its password. Both need the player's id first, then send their request with input
 * locked, and hand the answer to Receive. Success stores the new user and reboots to the title;
 * failure just shows a message, so the player can try again.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Brings an account from another device to this one, which then begins anew with it.</summary>
[Template("PanelTakeover")]
public sealed class PanelTakeover : AccountWindow
{
    /// <summary>The account that is linked to the player's game service.</summary>
    public void OnClickTakeover()
    {
        if (GameService.TryGetPlayerId(out var id))
            Run(TakeOverLinked(id));
    }

    /// <summary>The account for which a number was issued.</summary>
    public void OnClickInputTakeOverNumber()
    {
        // The id is read before the form opens and kept by the callback. The request then runs on
        // the form, whose input it locks, and a failed try leaves the form open.
        if (GameService.TryGetPlayerId(out var id))
            ShowPanel<TakeoverRegistrationCodeForm>(
                form => form.OnComplete = (number, password) => form.Run(TakeOver(form, id, number, password)));
    }

    public void OnClickContact() => Run(OpenContact());

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // Signing in starts early, so that an id may be there by the time a button is tapped.
        GameService.SignIn();
    }

    static IEnumerator TakeOver(TakeoverRegistrationCodeForm form, string playerId, string number, string password)
    {
        using var input = form.InputLocker.Hold(form);
        yield return NetworkManager.Request(
            new AdvancedGetUserByMigrationNumberApi { Param = { MigrationNumber = number, PlatformKey = playerId, Password = password } },
            static answer => Receive(answer.State, answer.AdvancedUserId, answer.PtCookie, answer.PlayTime));
    }

    static void Receive(string state, int userId, string token, int playTime)
    {
        // Both routes share these states, and one that isn't listed counts as a failure.
        switch (state)
        {
            case "migration" or "registered":
                UserManager.I.TakeOver(userId, token);
                TimeManager.I.SetTakeOverPlayTime(playTime);
                // The user and play time are set before this dialog; the reboot waits for its
                // button, and the back key is locked so that it can't be passed by.
                UIManager.I.OpenDialog(
                    "引き継ぎ完了\nアプリケーションを再起動します", DialogType.Yes, static () => SceneManager.I.RebootTitle(false), isLockBackKey: true);
                break;
            case "no_register":
                Tell("登録がありません");
                break;
            default:
                Tell("引き継ぎに失敗しました\n再度設定をご確認ください");
                break;
        }
    }

    IEnumerator TakeOverLinked(string playerId)
    {
        using var input = InputLocker.Hold(this);
        yield return NetworkManager.Request(
            new AdvancedGetAccountApi { Param = { PlayerId = playerId, Key = UnixTime.Now } },
            static answer => Receive(answer.State, answer.AdvancedUserId, answer.PtCookie, answer.PlayTime));
    }

    IEnumerator OpenContact()
    {
        using var input = InputLocker.Hold(this);
        yield return UIManager.I.ShowTerms(isUseCookie: true);
    }
}

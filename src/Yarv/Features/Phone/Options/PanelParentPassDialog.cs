/*
 * Sends a new parental password, entered in two fields, to the server and tells the result. Both
 * fields must be whole for the form to count as complete; whether they match isn't compared here,
 * as both go into the request.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets parents choose a password. They write it twice.</summary>
[Template("PanelParentPassDialog")]
public sealed class PanelParentPassDialog : ParentPassDialogBase
{
    [Stored] public InputField Confirm;

    protected override bool IsComplete => IsWhole(Password) && IsWhole(Confirm);

    public void OnTouchYes() => Run(Lock());

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        SetText(MessageManager.I.Get(MessageKey.OPTION_PARENTAL_LOCK_OVERVIEW));
    }

    IEnumerator Lock()
    {
        // Held until the coroutine ends, which is after the answer has been handled.
        using var input = InputLocker.Hold(this);
        yield return NetworkManager.Request(
            new UserSettingUpdateParentalPasswordApi { Param = { Password = Password.Text, ConfirmPassword = Confirm.Text } }, answer =>
            {
                GlobalDataManager.I.OnReceiveParentalPassword(answer);
                Tell(answer.Success, MessageKey.OPTION_PARENTAL_LOCK_SUCCESS, answer.StatusMessage);
            });
    }
}

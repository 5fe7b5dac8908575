/*
 * Compares the two entries when OK is tapped and passes the password to OnEntered only if both are
 * filled in, long enough and equal. A failed check shows its message and leaves the window open
 * for another try.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>Where the player chooses the password of a take-over number, written twice.</summary>
[Template("PanelSmartPhoneOptionPasswordForm")]
public sealed class PanelSmartPhoneOptionPasswordForm : AccountWindow
{
    const int LeastLength = 8;

    [Stored] public InputField PasswordInputField;
    [Stored] public InputField AgainInputField;

    /// <summary>Gets a good password.</summary>
    public Action<string>? OnEntered { get; set; }

    public void OnClickOk()
    {
        var (password, again) = (PasswordInputField.Text, AgainInputField.Text);
        if (password == "" || again == "")
            Tell("空欄が有りますので、\n全ての項目を記入して下さい");
        else if (password.Length < LeastLength || again.Length < LeastLength)
            Tell("文字数が足りません。\n８文字以上入力して下さい。");
        else if (password != again)
            Tell("再入力パスワードと一致していません。\n同じパスワードを入力して下さい。");
        else
        {
            // Close is called before the handler, so whatever OnEntered starts follows it.
            Close();
            OnEntered?.Invoke(password);
        }
    }
}

using System;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>Where the player writes the number that another device has issued, and its password. What is written stays until it was right.</summary>
[Template("TakeoverRegistrationCodeForm")]
public sealed class TakeoverRegistrationCodeForm : AccountWindow
{
    /// <summary>Characters of a part.</summary>
    public const int CodeLength = 3;

    /// <summary>The number in its parts.</summary>
    [Stored] public InputField[] TakeoverRegistrationCodes = [];

    [Stored] public InputField PasswordInputField;

    /// <summary>Gets the whole number and the password.</summary>
    public Action<string, string>? OnComplete { get; set; }

    /// <summary>A number that is written in one go fills the next parts, too.</summary>
    public void OnChangeCode()
    {
        var part = Array.FindIndex(TakeoverRegistrationCodes, static part => part.Writing);
        if (part < 0 || TakeoverRegistrationCodes[part].Text is not { Length: > CodeLength } written)
            return;
        var codes = written.Chunk(CodeLength).Take(TakeoverRegistrationCodes.Length - part).ToList();
        foreach (var code in codes)
            TakeoverRegistrationCodes[part++].Text = new string(code);
        TakeoverRegistrationCodes[part - 1].Begin();
    }

    public void OnClick()
    {
        if (TakeoverRegistrationCodes.Any(static part => part.Text.Length != CodeLength))
            Tell("値を正しく入力してください");
        else if (PasswordInputField.Text == "")
            Tell("パスワードを入力してください");
        else
            OnComplete?.Invoke(string.Concat(TakeoverRegistrationCodes.Select(static part => part.Text)), PasswordInputField.Text);
    }
}

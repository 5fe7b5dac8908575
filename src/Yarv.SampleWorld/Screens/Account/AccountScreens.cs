/*
 * Builds the three dialogs of an account transfer and returns each as a panel wired to its own
 * click handlers. Takeover, Number and Password all call Window first, which makes the screen and
 * gives back the sheet on which text, fields and buttons are then placed. The two forms also store
 * their input fields on the panel and finish with AddButtons for the pair at the foot.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The windows by which an account moves from one device to another.</summary>
public static class AccountScreens
{
    /// <summary>Of a number.</summary>
    const int Parts = 4;

    public static PanelTakeover Takeover(Kit kit)
    {
        var panel = Window<PanelTakeover>(kit, "引き継ぎ", 500, out var window);
        kit.Explain(window, "ほかの端末のつづきから、\nあそべます。", Lettering.Body);
        kit.Button(window, "番号で引き継ぐ", Place.Top(160).Sized(400, 76), panel.OnClickInputTakeOverNumber, ButtonKind.Main, "pen");
        kit.Button(window, "ゲームサービスで引き継ぐ", Place.Top(252).Sized(400, 76), panel.OnClickTakeover, ButtonKind.Normal);
        kit.Button(window, "お問い合わせ", Place.BottomLeft(26, 34).Sized(214, 70), panel.OnClickContact, ButtonKind.Extra);
        kit.Button(window, "とじる", Place.BottomRight(26, 34).Sized(214, 70), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    public static TakeoverRegistrationCodeForm Number(Kit kit)
    {
        var form = Window<TakeoverRegistrationCodeForm>(kit, "引き継ぎ番号", 500, out var window);
        kit.Explain(window, "番号は、前の端末の おんぶフォンの\n「設定」→「引き継ぎ」で見られます。", Lettering.Note with { Size = 20 });
        form.TakeoverRegistrationCodes = [.. Enumerable.Range(0, Parts).Select(Part)];
        form.PasswordInputField = Secret(kit, window, "パスワード", 238);
        AddButtons(kit, window, form, form.OnClick);
        return form;

        // Takes the rest of the number.
        InputField Part(int index)
        {
            // The limit shrinks by one code length per field, from four lengths in the first to
            // one in the last, so each has room for its own part and those after it. At 109 apart
            // and 101 wide, the fields start at x 34, 143, 252 and 361, with gaps of 8.
            var part = kit.TextField(window, "000", Place.At(34 + 109 * index, 150, 101, 62), (Parts - index) * TakeoverRegistrationCodeForm.CodeLength);
            part.OnChanged.Bind(form.OnChangeCode);
            return part;
        }
    }

    public static PanelSmartPhoneOptionPasswordForm Password(Kit kit)
    {
        var form = Window<PanelSmartPhoneOptionPasswordForm>(kit, "パスワード", 470, out var window);
        kit.Explain(window, "引き継ぎ番号といっしょに使います。\n８文字以上で決めてください。", Lettering.Note with { Size = 20 });
        form.PasswordInputField = Secret(kit, window, "パスワード", 148);
        form.AgainInputField = Secret(kit, window, "もう一度", 230);
        AddButtons(kit, window, form, form.OnClickOk);
        return form;
    }

    /// <summary>
    /// Gives back two nested things: the panel, whose Window is a box filling it, and through the
    /// out parameter the dialog sheet inside that box, where callers put their parts. The screen
    /// takes its name from the type, so renaming T renames the screen.
    /// </summary>
    static T Window<T>(Kit kit, string title, float height, out RectTransform window) where T : AccountWindow, new()
    {
        var panel = kit.Screen<T>(typeof(T).Name);
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Shade(panel);
        panel.Window = kit.Box(panel, "body", Place.Fill());
        window = kit.Dialog(panel.Window, title, "", height).Window;
        return panel;
    }

    static InputField Secret(Kit kit, Component window, string hint, float y)
    {
        var field = kit.TextField(window, hint, Place.Top(y).Sized(428, 62), 32);
        field.Secret = true;
        return field;
    }

    /// <summary>
    /// The decide handler is passed in because the forms name theirs differently; closing comes
    /// from AccountWindow.
    /// </summary>
    static void AddButtons(Kit kit, Component window, AccountWindow form, System.Action onDecide)
    {
        kit.Button(window, "キャンセル", Place.BottomLeft(26, 34).Sized(214, 70), form.OnClickClose, ButtonKind.Cancel);
        kit.Button(window, "決定", Place.BottomRight(26, 34).Sized(214, 70), onDecide, ButtonKind.Main);
    }
}

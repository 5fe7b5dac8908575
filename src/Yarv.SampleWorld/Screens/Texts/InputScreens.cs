/*
 * Builds two dialogs for typing: one for free text and one for a number of five digits. Both come
 * from the kit as screens, get a shade with a screen-wide button behind the window, and then the
 * window itself. The methods lay out the parts and bind taps to methods of the dialog component,
 * which also receives the labels and the field, so texts start empty here.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Windows in which the player writes.</summary>
public static class InputScreens
{
    const float Width = 496;
    const float ButtonHeight = 76;
    const float KeyWidth = 112;
    /// <summary>
    /// A key of 112 and a gap of 12. Three columns from x = 30 start at 30, 154 and 278 and end at
    /// 390, which leaves 30 on the right of the 420 wide window.
    /// </summary>
    const float KeyStep = 124;

    /// <summary>It grows with its texts and its field.</summary>
    public static CommonTextDialogBox TextDialog(Kit kit)
    {
        var dialog = kit.Screen<CommonTextDialogBox>("CommonTextDialogBox");
        dialog.Depth = PanelDepths.Dialog - 10;
        Backdrop(kit, dialog).OnClick.Bind(dialog.OnTouchClose);
        dialog.MyWindow = kit.Box(dialog, "body", Place.Fill());

        var window = kit.Box(dialog.MyWindow, "window", Place.Middle().Sized(Width, 400));
        var column = window.Add<ColumnLayout>();
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (26, 52, 26, 30);
        (column.Spacing, column.FillsWidth, column.SetsHeight) = (18, true, true);
        // The 400 above is just a start: the height follows from the column's contents, so longer
        // texts or a taller field stretch the window.
        window.Add<SizeFitter>().Height = FitKind.Preferred;
        var paper = kit.Box(window, "paper", Place.Fill());
        // Keeps the paper out of the column. It would otherwise be stacked as a row of its own
        // instead of filling the window behind the texts.
        paper.Add<LayoutElement>().Ignored = true;
        kit.Picture(paper, "ui/dialog", Place.Fill()).HitTest = true;
        dialog.TitleText = kit.Tape(paper, "", Place.Around(150, 4));

        dialog.ContentText = kit.Paragraph(window, "", Lettering.Body, Place.Strip(0, 30), TextAlignment.UpperCentre);
        AddField(kit, window, dialog);
        dialog.NoteText = kit.Paragraph(window, "", Lettering.Note, Place.Strip(0, 30));
        (dialog.NoteText.Wraps, dialog.NoteArea) = (false, dialog.NoteText.Object);

        var buttons = kit.Box(window, "buttons", Place.Strip(0, ButtonHeight));
        buttons.Add<LayoutElement>().PreferredHeight = ButtonHeight;
        // The paddings leave 496 - 52 = 444, so the two buttons of 214 stand 16 apart.
        kit.Button(buttons, "キャンセル", Place.Left(0).Sized(214, ButtonHeight), dialog.OnClickNo, ButtonKind.Cancel);
        kit.Button(buttons, "決定", Place.Right(0).Sized(214, ButtonHeight), dialog.OnClickYes, ButtonKind.Main);
        return dialog;
    }

    /// <summary>It leaves room below for the question that follows on the number.</summary>
    public static PanelSelectNumberDialog NumberDialog(Kit kit)
    {
        var dialog = kit.Screen<PanelSelectNumberDialog>("PanelSelectNumberDialog");
        dialog.Depth = PanelDepths.Fade - 5;
        dialog.BringToFront();
        Backdrop(kit, dialog).OnClick.Bind(dialog.OnPressBackKey);
        var window = dialog.Background = kit.Sheet(dialog, "ui/dialog", Place.Middle(0, -51).Sized(420, 550));
        dialog.Title = kit.Tape(window, "", Place.Around(170, 4), "teal_long");

        // Five slots in steps of 74 run from 30 to 30 + 4 * 74 + 64 = 390, the same edges as the
        // keys below. Index 0 is the leftmost digit.
        dialog.Number = [.. Enumerable.Range(0, 5).Select(i =>
        {
            var slot = kit.Picture(window, "ui/field", Place.At(30 + i * 74, 52, 64, 68));
            return kit.Text(slot, "", Lettering.ScreenTitle with { Colour = Palette.Ink, Outline = null }, Place.Fill());
        })];

        // Cells count from 0, row by row: 1 to 9 take cells 0 to 8, and 0 takes cell 10, between
        // the two keys below. The digit goes along as an argument, because a lambda would see the
        // loop's last value.
        for (var digit = 0; digit < 10; digit++)
            Key(digit == 0 ? 10 : digit - 1, digit.ToString()).OnClick.Bind(dialog.OnClickNumberButton, digit);
        Key(9, "消す", ButtonKind.Delete).OnClick.Bind(dialog.OnClickClearButton);
        Key(11, "戻す", ButtonKind.Cancel).OnClick.Bind(dialog.OnClickDeleteButton);

        // Shared by the button and its mask, so that the mask covers the button exactly.
        var enter = Place.Bottom(28).Sized(360, ButtonHeight);
        kit.Button(window, "OK", enter, dialog.OnClickEntryButton, ButtonKind.Main);
        var mask = kit.Sheet(window, "ui/button_off", enter);
        kit.Text(mask, "OK", Lettering.Button with { Colour = Palette.Off.Light }, Place.Fill(0, 0, 0, 7));
        dialog.EnterButtonMask = mask.Object;
        kit.RoundButton(window, "close", Place.TopRight(-14, -18), dialog.OnPressBackKey);
        return dialog;

        YarvButton Key(int place, string text, ButtonKind kind = ButtonKind.Normal)
        {
            // Cell 10 is column 1 in row 3, so it stands at x = 154, y = 364. No action is given
            // here, as the callers bind their own.
            var key = kit.Button(window, text, Place.At(30 + place % 3 * KeyStep, 136 + place / 3 * 76, KeyWidth, 66), null, kind);
            key.IsKey = true;
            return key;
        }
    }

    static OutsideButton Backdrop(Kit kit, Component dialog)
    {
        kit.Shade(dialog);
        return kit.Make<OutsideButton>(dialog, "outside", Place.Fill());
    }

    static void AddField(Kit kit, Component window, CommonTextDialogBox dialog)
    {
        var field = dialog.InputField = kit.TextField(window, "", Place.Strip(0, 58), 0, LineMode.Wrapped);
        // The dialog keeps this element, so a new preferred height moves the rows below and
        // resizes the window.
        dialog.InputFieldLayout = field.Add<LayoutElement>();
        dialog.InputFieldLayout.PreferredHeight = 58;
        Place.Fill(16, 8, 14, 8).Apply((RectTransform)field.Label!.Transform.Parent!, default);
    }
}

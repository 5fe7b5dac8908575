/*
 * Builds the present box: two buttons for the way of receiving, a scrolled list, and a foot with
 * paging and the main button. Widgets hang on the inner screen that NearApp returns, while
 * handlers and references belong to the app panel. Mode makes the two upper buttons, and Row makes
 * the one row that the panel gets as its PresentTemplate.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's box of presents.</summary>
public static class PresentScreen
{
    const float RowHeight = 104;
    /// <summary>
    /// The mode buttons end at 66 + 48 = 114, 10 above the list. FootHeight is both the list's
    /// lower margin and the height of the foot, so the two can't overlap.
    /// </summary>
    const float ListTop = 124, FootHeight = 172;

    public static PanelSmartPhonePresent Build(Kit kit)
    {
        var (app, screen) = kit.NearApp<PanelSmartPhonePresent>("プレゼント", "gift");
        kit.Text(screen, "のこり", Lettering.Second, Place.TopRight(70, 24).Sized(90, 28), TextAlignment.MiddleRight);
        app.PresentNumText = kit.Text(screen, "0", Lettering.Price, Place.TopRight(18, 20).Sized(48, 34), TextAlignment.MiddleRight);
        app.OneSelectButton = Mode(kit, screen, "ひとつずつ", Place.At(14, 66), app.OnTouchOneSelectGetButton);
        app.SomeSelectButton = Mode(kit, screen, "えらんで まとめて", Place.TopRight(14, 66), app.OnTouchSomeSelectButton);

        app.PresentUIScrollRect = kit.Column(screen, Place.Fill(12, ListTop, 6, FootHeight), 10);
        app.PresentTemplate = Row(kit, app, app.PresentUIScrollRect.Content!);
        app.NoneItemText = kit.Text(
            screen, "プレゼントは ありません", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(ListTop + 120, 40, 20, 20));
        // Hidden from the start, so the note doesn't flash up before the presents are known.
        app.NoneItemText.Object.Active = false;

        var foot = kit.Box(screen, "foot", Place.Foot(FootHeight));
        app.PageJampUI = kit.PageBar(foot, Place.Top(2), app.MovePaging);
        kit.SmallButton(foot, "ページ", Place.BottomLeft(14, 20).Sized(120, 56), app.OpenPageingUI, ButtonKind.Extra);
        app.PresentGetButton = kit.Button(foot, "", Place.BottomRight(14, 12).Sized(360, 76), app.OnTouchGetPresentButton, ButtonKind.Main);
        return app;
    }

    /// <summary>The chosen way is disabled, and shows it as choices do.</summary>
    static YarvButton Mode(Kit kit, Component screen, string name, Place place, Action onClick)
    {
        // The caller gives just the corner; the size is set here, so both buttons are alike.
        var button = kit.SmallButton(screen, name, place.Sized(244, 48), onClick, ButtonKind.Extra);
        // Relies on SmallButton having added an OffPaper, which draws the disabled state; without
        // one, the next line would fail on null.
        var chosen = button.Get<OffPaper>()!;
        (chosen.Paper, chosen.Pale) = (kit.Sprites["ui/choice_on"], Palette.Ink.ToColor());
        return button;
    }

    /// <summary>
    /// A tap on the card and a tap on its button call the same handler, with the row as argument to
    /// tell which present is meant. The buttons are therefore made with null and bound afterwards.
    /// </summary>
    static PresentButton Row(Kit kit, PanelSmartPhonePresent app, Component list)
    {
        var row = kit.Make<PresentButton>(list, "present", Place.Strip(0, RowHeight));
        var (size, paper) = (row.Add<LayoutElement>(), kit.Button(row, "paper", Place.Fill(2, 2, 2, 6), "ui/card_white", null));
        // The column goes by the preferred height, so it repeats the height given to the row's
        // place.
        size.PreferredHeight = RowHeight;
        paper.OnClick.Bind(app.OnTouchPresent, row);
        row.IconRoot = kit.Box(row, "icon", Place.Left(54).Centred(), 76, 76);
        row.ItemText = kit.Text(row, "", Lettering.Body, Place.At(122, 10, 250, 32), TextAlignment.MiddleLeft);
        row.TitleText = kit.Text(row, "", Lettering.Second, Place.At(122, 42, 250, 28), TextAlignment.MiddleLeft);
        row.DayText = kit.Text(row, "", Lettering.Note with { Colour = Palette.Coral.Shade }, Place.At(122, 70, 250, 22), TextAlignment.MiddleLeft);
        row.GetButton = kit.SmallButton(row, "うけとる", Place.Right(14).Sized(112, 54), null);
        row.GetButton.OnClick.Bind(app.OnTouchPresent, row);
        row.GetButton.Name = "GetPresentButton";

        // Shares its middle with the receive button: 44 + 26 and 14 + 56 are both 70 from the
        // right. Both are left on here, and the panel holds both to show the one that fits the
        // mode.
        var box = kit.Picture(row, "ui/well", Place.Right(44).Sized(52, 52));
        row.CheckBox = box.Object;
        row.CheckerUI = kit.Sign(box, "check", Place.Middle(), 42, Palette.Leaf.Shade).Object;
        return row;
    }
}

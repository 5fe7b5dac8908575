/*
 * Builds the panel that asks for consent to changed terms. Panel stacks it from back to front:
 * blurred screen, shade, guest, sheet, and on the sheet the texts and controls. The texts that
 * tell of the change start empty and belong to the panel, which also gets the calls of the tick
 * box and both buttons.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A sheet that tells what has changed in the terms, with a box to tick.</summary>
public static class TermsScreen
{
    public static PanelChangePolicy Panel(Kit kit)
    {
        var panel = kit.Screen<PanelChangePolicy>("PanelChangePolicy");
        panel.Depth = PanelDepths.Greeting;
        panel.CaptureBG = kit.BlurredScreen(panel);
        kit.Shade(panel, 0.35f);
        panel.WindowRoot = kit.Box(panel, "body", Place.Fill());
        kit.Guest(panel.WindowRoot, Place.Middle(150, -252));
        var sheet = kit.Sheet(panel.WindowRoot, "ui/dialog", Place.Middle().Sized(528, 504));
        panel.TitleText = kit.Tape(sheet, "", Place.Around(150, 4));
        panel.HeaderText = kit.Text(sheet, "", Lettering.Heading, Place.Strip(56, 40, 30, 30));
        panel.ChangePartsText = kit.Paragraph(sheet, "", Lettering.Body, Place.Strip(112, 72, 30, 30), TextAlignment.MiddleCentre);
        panel.DescriptionText = kit.Paragraph(sheet, "", Lettering.Body, Place.Strip(194, 108, 30, 30), TextAlignment.MiddleCentre);

        panel.PolicyToggle = kit.Make<Toggle>(sheet, "agreement", Place.At(34, 320, 270, 48));
        // Gives the whole row of 270 by 48 a surface for touches, not just the small box at its
        // left.
        panel.PolicyToggle.Add<HitArea>();
        panel.PolicyToggle.OnChanged.Bind(panel.OnValueChangedPolicyToggle);
        kit.Picture(panel.PolicyToggle, "ui/tick_box", Place.Left(0));
        // The mark goes to the panel and not to the toggle, so showing it is the panel's task when
        // the toggle changes.
        panel.CheckMark = kit.Sign(panel.PolicyToggle, "check", Place.Left(4), 28, Palette.White);
        kit.Text(panel.PolicyToggle, "利用規約に同意する", Lettering.Body, Place.Fill(48), TextAlignment.MiddleLeft);
        // The toggle ends at 304 and this button runs from 336 to 494, which leaves 34 free on
        // either side of the 528 wide sheet.
        kit.SmallButton(sheet, "規約を読む", Place.At(336, 320, 158, 48), panel.OnClickPolicy);
        kit.Button(sheet, "OK", Place.Bottom(34).Sized(230, 76), panel.OnClickOk, ButtonKind.Main);
        return panel;
    }
}

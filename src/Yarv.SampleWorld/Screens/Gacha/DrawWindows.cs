/*
 * Builds the window that asks before a draw and the screen that lists tickets. Each method makes a
 * panel with the kit, fills the fields its class works with, binds the panel's own handlers to the
 * buttons and returns it, so that GachaContent.AddTo can register it. Nothing here reads game
 * state: texts start empty or at "0", and icons for different currencies share one spot, leaving
 * the choice to the panel.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The question before a draw, and the tickets that pay for one.</summary>
static class DrawWindows
{
    public static PanelGachaConfirm Question(Kit kit)
    {
        var panel = kit.Screen<PanelGachaConfirm>("PanelGachaConfirm");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel, 0.55f);
        panel.RootWindow = kit.Box(panel, "window", Place.Middle().Sized(500, 380));
        var card = kit.Sheet(panel.RootWindow, "ui/dialog", Place.Fill());
        panel.TitleText = kit.Tape(card, "", Place.Around(160, 4), "coral");
        // Gem and ticket lie exactly on each other, and the medal is centred 30 further right in
        // nearly the same place. All are made, and each has its own field so that the panel can
        // pick one; the small icons in the purse below work the same way.
        panel.JewelIcon = kit.Icon(card, "gem", Place.Around(76, 118), 72);
        panel.TicketIcon = kit.Icon(card, "ticket", Place.Around(76, 118), 72);
        panel.MedalIcon = Medal(card, Place.Around(106, 118), 84);
        panel.DescriptionText = kit.Paragraph(card, "", Lettering.Dialog with { Size = 27 }, Place.At(138, 62, 340, 116), TextAlignment.MiddleLeft);

        var purse = kit.Sheet(card, "ui/well", Place.Strip(198, 58, 60, 60));
        kit.Text(purse, "もっている数", Lettering.Second, Place.Left(18).Sized(130, 30), TextAlignment.MiddleLeft);
        panel.MiniJewelIcon = kit.Icon(purse, "gem", Place.Left(180).Centred(), 38);
        panel.MiniTicketIcon = kit.Icon(purse, "ticket", Place.Left(180).Centred(), 38);
        panel.MiniMedalIcon = Medal(purse, Place.Left(180).Centred(), 42);
        // The left edge of 210 clears the small icons: they are centred on 180, and the widest, at
        // 42, ends at 201.
        panel.AmountText = kit.Text(purse, "", Lettering.Price, Place.Fill(210, 0, 20), TextAlignment.MiddleRight);
        kit.Button(card, "やめる", Place.BottomLeft(24, 26).Sized(216, 74), panel.OnClickCancel, ButtonKind.Cancel);
        panel.OkButton = kit.Button(card, "まわす！", Place.BottomRight(24, 26).Sized(216, 74), panel.OnClickOk, ButtonKind.Main);
        return panel;

        RawImage Medal(Component parent, Place place, float size)
        {
            // No texture is set here, unlike the named icons, so the medal's picture has to come
            // through the panel's field.
            var medal = kit.Make<RawImage>(parent, "medal", place, size, size);
            medal.HitTest = false;
            return medal;
        }
    }

    public static PanelGachaTicket Tickets(Kit kit)
    {
        var panel = kit.Screen<PanelGachaTicket>("PanelGachaTicket");
        panel.Depth = GachaScreen.Depth + 1;
        kit.Ground(panel, "stall/ground");
        kit.Header(panel, "ふくびき券", "ticket");
        var card = kit.Card(panel, Place.Strip(104, 100, 120, 120));
        kit.Icon(card, "ticket", Place.Around(70, 47), 72);
        panel.TicketCountText = kit.Text(card, "0", Lettering.Heading with { Size = 44 }, Place.At(120, 18, 130, 56), TextAlignment.MiddleRight);
        kit.Text(card, "まい", Lettering.Body, Place.At(258, 32, 60, 34), TextAlignment.MiddleLeft);
        // The list starts 22 below the card, which ends at 104 + 100 = 204, and stops 128 above
        // the foot, clear of the button whose top is at 30 + 74 = 104. The lambda makes one row
        // inside the list it is given.
        panel.LimitedScroll = kit.Rows(panel, Place.Fill(20, 226, 8, 128), list => kit.TicketRow<GachaTicketItem>(list, "ticket"), 12);
        panel.NoTicketText = kit.Text(panel, "", Lettering.Body, Place.Strip(430, 40));
        kit.Button(panel, "もどる", Place.Bottom(30).Sized(240, 74), panel.OnClickBack, ButtonKind.Cancel);
        return panel;
    }
}

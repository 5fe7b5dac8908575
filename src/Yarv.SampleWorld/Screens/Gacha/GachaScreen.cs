/*
 * Builds the main draw screen: a scrolling column with a machine's page and the legal links, under
 * an awning, a header and a footer. Stall calls the helpers from back to front, since children
 * made later lie over earlier ones, and each helper writes the parts it makes into the same
 * PanelGacha. Things for the ordinary draw and the medal draw are built side by side in the same
 * places, and the panel has a field for each. The page itself comes from GachaPages.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The stall by day: an awning with lanterns, and below it a page for each machine.</summary>
static class GachaScreen
{
    /// <summary>
    /// The ticket, contents and results screens take this value plus one, so they stay just above
    /// the stall if it changes.
    /// </summary>
    public const int Depth = 60;

    const float MenuHeight = 116;
    const float PagesTop = 232;

    public static PanelGacha Stall(Kit kit)
    {
        var panel = kit.Screen<PanelGacha>("PanelGacha");
        panel.Depth = Depth;
        // Made on the panel and not in the alpha group below, so fading the stall leaves this
        // image as it is.
        panel.BgImage = kit.Make<RawImage>(panel, "stage", Place.Fill());
        panel.RootCanvasGroup = kit.Make<AlphaGroup>(panel, "stall", Place.Fill());
        var root = panel.RootCanvasGroup;
        kit.Ground(root, "stall/ground");
        AddPages(kit, panel, root);
        AddAwning(kit, panel, root);
        AddHeader(kit, panel, root);

        // Both footers take the same place. They are 12 higher than the strip that AddPages leaves
        // free, so their upper edge overlaps the end of the scrolling area and no gap shows.
        panel.GachaFooter = kit.Sheet(root, "ui/menu", Place.Foot(MenuHeight + 12)).Object;
        panel.MedalFooter = kit.Sheet(root, "ui/menu", Place.Foot(MenuHeight + 12)).Object;
        kit.Button(panel.MedalFooter.Transform, "もどる", Place.Middle(0, 4).Sized(240, 74), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    static void AddPages(Kit kit, PanelGacha panel, Component root)
    {
        var view = kit.Column(root, Place.Fill(0, PagesTop, 0, MenuHeight), 10);
        view.Viewport!.OffsetMax = default;
        // The bar must be switched off before the reference is dropped, as the next line leaves
        // the view without any way to reach it.
        view.VerticalBar!.Object.Active = false;        // the pages are as wide as the stage
        view.VerticalBar = null;
        panel.ContentRoot = view.Content!;
        // One page is made here, whatever the number of machines, and the contract box follows it
        // in the column.
        panel.GachaPageBase = GachaPages.Page(kit, panel.ContentRoot);
        panel.ContractPage = Contract(kit, panel, panel.ContentRoot);
        // Its parent is the root and not the column, so the message stays in place while the pages
        // scroll.
        panel.MessageRoot = kit.Card(root, Place.Strip(430, 150, 40, 40)).Object;
        panel.MessageText = kit.Paragraph(panel.MessageRoot.Transform, "", Lettering.Body, Place.Fill(20, 10, 20, 16), TextAlignment.MiddleCentre);
    }

    /// <summary>What has to be said wherever money is taken.</summary>
    static RectTransform Contract(Kit kit, PanelGacha panel, Component pages)
    {
        // The three links are 70 apart, and the last ends at 178 + 54 = 232 in a card 258 high. A
        // fourth would need about 70 more on both the card and this box.
        var page = kit.Box(pages, "contract", Place.Strip(0, 308));
        var card = kit.Card(page, Place.Strip(30, 258, 44, 44));
        kit.Tape(card, "お金のこと", Place.Around(120, 2), "teal_short");
        kit.SmallButton(card, "ジェム利用規約", Place.Strip(38, 54, 30, 30), panel.OnClickTermsOfServiceLink, ButtonKind.Extra);
        kit.SmallButton(card, "特定商取引法に基づく表記", Place.Strip(108, 54, 30, 30), panel.OnClickMarkBasedOnSpecificTradeLink, ButtonKind.Extra);
        kit.SmallButton(
            card, "資金決済法に基づく表示", Place.Strip(178, 54, 30, 30), panel.OnClickNotationIsBasedOnTheFundSettlementLawArticle13Link, ButtonKind.Extra);
        return page;
    }

    static void AddAwning(Kit kit, PanelGacha panel, Component root)
    {
        kit.Picture(root, "fair/bunting", Place.At(-30, 32));
        // Gives x = 26, 100, 174 and 248 with y = 60, 52, 60 and 52. The last argument of the
        // curve grows by 0.2 for each lantern, so they do not swing in step.
        for (var i = 0; i < 4; i++)
            kit.Picture(root, $"stall/lantern_{i}", Place.At(26 + i * 74, 60 - i % 2 * 8)).Add<ClipPlayer>().Clips =
                [new Clip("swing", 4, loops: true).Turn("", Sway.Curve(4, 0, 3, 1, i * 0.2f))];

        // The spare lanterns and both mode buttons use this one place, and each is handed to the
        // panel as a scene object of its own to be shown or hidden.
        var place = Place.TopRight(16, 148);
        panel.DecoImage = kit.Box(root, "more lanterns", place.Sized(170, 70)).Object;
        // Negative heights lift the lanterns out of their box, whose top is at 148: 148 - 88 = 60
        // and 148 - 96 = 52, level with those on the left.
        for (var i = 0; i < 2; i++)
            kit.Picture(panel.DecoImage.Transform, "stall/lantern", Place.At(40 + i * 74, -88 - i % 2 * 8));
        panel.GotoMedalButton = Way("medal", "メダル", panel.OnClickGotoMedal);
        panel.GotoGachaButton = Way("gem", "いつもの", panel.OnClickGotoGacha);

        SceneObject Way(string icon, string name, System.Action onClick)
        {
            var button = kit.Button(root, "", place.Sized(166, 72), onClick, ButtonKind.Extra);
            var face = button.TargetTransform!;
            kit.Icon(face, icon, Place.Around(36, 32), 50);
            kit.Text(face, name, Lettering.Body with { Size = 22 }, Place.At(64, 8, 92, 26), TextAlignment.MiddleLeft);
            kit.Text(face, "ふくびき", Lettering.Second, Place.At(64, 34, 92, 24), TextAlignment.MiddleLeft);
            return button.Object;
        }
    }

    static void AddHeader(Kit kit, PanelGacha panel, Component root)
    {
        kit.Header(root, "ふくびき", "gacha");
        (panel.JewelView, panel.JewelText) = Purse("gem", Place.TopRight(148, 15).Sized(164, 44), panel.OnClickJewel, hasPlus: true);
        (panel.TicketView, panel.TicketText) = Purse("ticket", Place.TopRight(14, 15).Sized(124, 44), panel.OnClickTicket, hasPlus: false);

        (SceneObject, StoredValueDisplay) Purse(string icon, Place place, System.Action onClick, bool hasPlus)
        {
            // Button and display end up on the same object, so hiding the returned object hides
            // the whole purse. The ticket purse ends 14 + 124 = 138 from the right and the gem
            // purse begins at 148, which leaves a gap of 10.
            var button = kit.Button(root, icon, place, "ui/money", onClick);
            var face = button.TargetTransform!;
            kit.Icon(face, icon, Place.Left(18.5f).Centred(), 49);
            if (hasPlus)
                kit.Sign(kit.Picture(face, "ui/round_yuzu", Place.Right(22).Centred(), 0.48f), "plus", Place.Middle(0, -1), 20, Palette.Ink);
            var display = button.Add<StoredValueDisplay>();
            display.Text = kit.Text(
                face, "0", Lettering.Body with { Size = 25, Colour = Palette.White }, Place.Fill(46, 0, hasPlus ? 44 : 17), TextAlignment.MiddleRight);
            return (button.Object, display);
        }
    }
}

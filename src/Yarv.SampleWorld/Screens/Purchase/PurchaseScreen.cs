/*
 * Builds the shop window: a row of goods, a cover that asks for the month of birth, three links to
 * legal texts and a button to close. Shop creates the panel and stores in it what it has to reach
 * later. Goods makes the hidden pattern of one article, and AddLink makes one link. Taps go to the
 * panel, except on an article, which handles its own.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A window with gems in three amounts, and what the law wants to be told.</summary>
public static class PurchaseScreen
{
    /// <summary>
    /// Three cards and two gaps of 10 make 500, exactly what the window's 540 leaves between
    /// margins of 20.
    /// </summary>
    const float GoodsWidth = 160;
    const float GoodsHeight = 280;

    public static PanelBuyAccountingItem Shop(Kit kit)
    {
        var panel = kit.Screen<PanelBuyAccountingItem>("PanelBuyAccountingItem");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Shade(panel);
        // Holds the figure and the dialog, so they can be moved as one while the shade stays put.
        // The figure is made first and so stands behind the dialog.
        panel.Window = kit.Box(panel, "body", Place.Fill());
        kit.Figure(panel.Window, "title/crow", Place.Middle(170, -331));
        var window = kit.Sheet(panel.Window, "ui/dialog", Place.Middle().Sized(540, 660));
        kit.Tape(window, "ジェム", Place.Around(140, 4));

        panel.BuyListParent = kit.Box(window, "goods", Place.Strip(52, GoodsHeight, 20, 20));
        panel.BuyListParent.Grid(new(GoodsWidth, GoodsHeight), 3, 10);
        // Made beside the grid and not in it, so the pattern takes up no cell.
        panel.BuyButton = Goods(kit, window);
        // Reaches 6 beyond the goods on each side, from 46 to 338, and is made after them to lie
        // on top. It is on from the start, and the panel gets it as BirthdayNullFilter.
        var cover = kit.Sheet(window, "ui/card", Place.Strip(46, GoodsHeight + 12, 14, 14));
        kit.Text(cover, "たんじょう月を 教えてください", Lettering.Body, Place.Fill(12, 0, 12, 6));
        panel.BirthdayNullFilter = cover.Object;

        // The links are 56 apart and 46 high, which leaves gaps of 10; the last ends at 510, above
        // the close button's upper edge at 554.
        AddLink(kit, window, "ジェム利用規約", 352, panel.OnClickTermsOfServiceLink);
        AddLink(kit, window, "特定商取引法に基づく表示", 408, panel.OnClickMarkBasedOnSpecificTradeLink);
        AddLink(kit, window, "資金決済法に基づく表示", 464, panel.OnClickNotationIsBasedOnTheFundSettlementLawArticle13Link);
        kit.Button(window, "とじる", Place.Bottom(30).Sized(230, 76), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    static PanelBuyAccountingItemButton Goods(Kit kit, Component parent)
    {
        var goods = kit.Make<PanelBuyAccountingItemButton>(parent, "goods", Place.At(0, 0, GoodsWidth, GoodsHeight));
        var button = kit.Button(goods, "card", Place.Fill(), "ui/card_white", goods.OnClickBuyJewel);
        var face = button.TargetTransform!;
        goods.IconImage = kit.Make<RawImage>(face, "gems", Place.Top(26).Sized(PurchasePictures.Width, PurchasePictures.Height));
        goods.IconImage.HitTest = false;
        goods.TotalText = kit.Text(face, "", Lettering.Heading, Place.Middle(0, 44).Sized(GoodsWidth - 12, 36));
        goods.ItemName = kit.Text(face, "", Lettering.Note with { Spacing = -0.05f }, Place.Strip(200, 20, 2, 2));
        // Just a picture that looks like a button: the whole card takes the tap, and the price is
        // written over it.
        kit.Picture(face, "ui/button_small_yuzu", Place.Bottom(15).Sized(GoodsWidth - 24, 38));
        goods.ItemPrice = kit.Text(face, "", Lettering.Price, Place.Bottom(18).Sized(GoodsWidth - 30, 36));
        // Switched off so that the pattern itself is not seen; a copy has to be switched on.
        goods.Object.Active = false;
        return goods;
    }

    static void AddLink(Kit kit, Component window, string text, float y, Action onClick) =>
        kit.SmallButton(window, text, Place.Top(y).Sized(400, 46), onClick, ButtonKind.Extra, "next");
}

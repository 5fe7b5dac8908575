/*
 * Builds the trade dialog from two cards above each other: the upper one tells about the thing,
 * the lower one holds amount, warning, price and buttons. Dialog makes both and leaves the parts
 * of the lower one to AddAmount and AddPrice, while ThingCard can also be put on other screens.
 * Labels start empty and are stored in the fields of ShopBuyDialog or RecipeContent. Taps and
 * slider moves go to handlers of these two, so no amount or price is reckoned here.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The dialog in which things are bought, sold and swapped: a card that tells about the thing, and one for the amount.</summary>
public static class TradeScreens
{
    const float Width = 524;
    const float Margin = 20;

    /// <summary>Of the lower card. The upper one grows upwards from it.</summary>
    const float DealHeight = 416;

    /// <summary>Below the lower card and between both: the upper one can be as high as all the rest.</summary>
    const float Gap = 20;

    public static ShopBuyDialog Dialog(Kit kit)
    {
        var panel = kit.Screen<ShopBuyDialog>("ShopBuyDialog");
        panel.Depth = PanelDepths.Window + 1;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel, 0.65f);
        // Its lower edge stands at 416 + 2 * 20 = 456: a gap, the lower card and another gap. The
        // height of 200 is only a start, since the card's fitter sets it by the content.
        panel.Description = kit.ThingCard(panel, Place.Bottom(DealHeight + 2 * Gap).Sized(Width, 200));
        var card = kit.Card(panel, Place.Bottom(Gap).Sized(Width, DealHeight));
        panel.AmountDialogRoot = card;
        panel.TypeLabel = kit.Tape(card, "", Place.Around(104, 4), "coral_short");
        AddAmount(kit, panel, card);

        // Takes 86 to 176 of the card, within the 30 to 230 that the amount has. Made after the
        // amount, it lies over it where both are shown.
        var warning = kit.Sheet(card, "ui/row_poor", Place.Strip(86, 90, Margin, Margin));
        panel.WarningMessage = kit.Text(warning, "", Lettering.Body with { Colour = Palette.Coral.Shade }, Place.Fill(16, 0, 16));
        AddPrice(kit, panel, card);

        // The two buttons and their margins leave 524 - 216 - 296 = 12 between them, so neither
        // can grow much.
        kit.Button(card, "やめる", Place.BottomLeft(Margin, 24).Sized(196, 70), panel.OnCloseButton, ButtonKind.Cancel);
        panel.BuyButton = kit.Button(card, "", Place.BottomRight(Margin, 24).Sized(276, 70), panel.OnBuyButton, ButtonKind.Main);
        // Lies over the whole face of the button, as it is made after the button's own parts.
        panel.BuyButton.Filter = kit.Picture(panel.BuyButton.TargetTransform!, "ui/sold", Place.Fill());
        return panel;
    }

    /// <summary>A card as high as what it tells. It stands on its lower edge.</summary>
    public static RecipeContent ThingCard(this Kit kit, Component parent, Place place)
    {
        var column = kit.Make<ColumnLayout>(parent, "thing", place);
        (column.FillsWidth, column.SetsHeight, column.Spacing) = (true, true, 10);
        (column.PaddingLeft, column.PaddingRight, column.PaddingTop, column.PaddingBottom) = (Margin, Margin, 14, 20);
        column.Add<SizeFitter>().Height = FitKind.Preferred;
        // Made first to lie behind the rest, and ignored by the layout so that it spans the card
        // instead of taking a row. It takes touches, which would otherwise go through to the shade
        // behind.
        var paper = kit.Picture(column, "ui/card", Place.Fill());
        (paper.HitTest, paper.Add<LayoutElement>().Ignored) = (true, true);

        var content = column.Add<RecipeContent>();
        var head = kit.Box(column, "head", Place.Strip(0, 92));
        // The column sets the heights of its children, and a bare box has none to offer. Without
        // this the head would fall flat and the body would slide over it.
        head.Add<LayoutElement>().PreferredHeight = 92;
        content.Thumbnail = kit.ItemIcon(head, Place.At(0, 0));
        content.ItemName = kit.Text(head, "", Lettering.Heading, Place.Strip(4, 38, 112), TextAlignment.MiddleLeft);
        kit.Picture(head, "ui/rule", Place.Strip(48, 2, 112));
        var stock = kit.Box(head, "stock", Place.Strip(56, 32, 112));
        content.ItemStockText = kit.Text(stock, "", Lettering.Second, Place.Fill(0, 0, 100), TextAlignment.MiddleLeft);
        content.ItemStockNum = kit.Text(stock, "", Lettering.Heading, Place.Fill(200), TextAlignment.MiddleRight);
        content.Body = kit.DetailBody(column, 8);

        // The row widens its buttons to its own width. In the trade dialog that is 524 - 2 * 20 =
        // 484, so with the spacing of 14 each of two gets 235.
        var ways = kit.Make<RowLayout>(column, "ways", Place.Strip(0, 54));
        (ways.Spacing, ways.SetsWidth, ways.FillsWidth) = (14, true, true);
        // Kept apart from its two buttons, so that the whole row can be switched off and leaves no
        // empty line.
        content.Ways = ways.Object;
        content.NeedItemButton = Way("材料を見る", content.OnClickNeedItem);
        content.UpgradeButton = Way("育てかた", content.OnTouchUpgrade);
        return content;

        SceneObject Way(string text, Action onClick)
        {
            var button = kit.SmallButton(ways, text, Place.Middle().Sized(200, 54), onClick);
            // Both ask for the same width and share the rest alike, whatever the length of their
            // texts.
            button.Add<LayoutElement>().PreferredWidth = 70;
            return button.Object;
        }
    }

    static void AddAmount(Kit kit, ShopBuyDialog panel, Component card)
    {
        // Ends at 230, which leaves 12 before the price row at 242. The positions below are
        // counted from this box, not from the card.
        var root = panel.AmountSliderRoot = kit.Box(card, "amount", Place.Strip(30, 200, Margin, Margin));
        panel.AmountLabel = kit.Text(root, "", Lettering.Second, Place.Strip(0, 26));
        kit.Picture(root, "ui/field", Place.Top(32).Sized(184, 76));
        panel.AmountValue = kit.Text(root, "", Lettering.Heading with { Size = 54 }, Place.Top(32).Sized(170, 76));
        panel.MinusButton = kit.RoundButton(root, "minus", Place.At(20, 38), panel.OnDecrementButton, ButtonKind.Normal);
        panel.PlusButton = kit.RoundButton(root, "plus", Place.TopRight(20, 38), panel.OnIncrementButton, ButtonKind.Normal);
        panel.MinusButton.IsKey = panel.PlusButton.IsKey = true;

        panel.AmountSlider = kit.Slider(root, Place.Top(114));
        // Things are traded by the piece, so the slider must not stop between two numbers.
        panel.AmountSlider.WholeNumbers = true;
        // Minus, plus and slider all report to the panel, which has to keep the number and the
        // slider in step.
        panel.AmountSlider.OnChanged.Bind(panel.OnSliderValueChanged);
        panel.SliderMinimum = kit.Text(root, "", Lettering.Note, Place.At(20, 130, 50, 24), TextAlignment.MiddleRight);
        panel.SliderLabel = kit.Text(root, "", Lettering.Note, Place.Strip(172, 24));
        panel.SliderMaximum = kit.Text(root, "", Lettering.Note, Place.TopRight(20, 130).Sized(50, 24), TextAlignment.MiddleLeft);
    }

    static void AddPrice(Kit kit, ShopBuyDialog panel, Component card)
    {
        // Ends at 242 + 72 = 314, just above the buttons, whose upper edge is at 416 - 24 - 70 =
        // 322.
        var row = kit.Sheet(card, "ui/row_chosen", Place.Strip(242, 72, Margin, Margin));
        panel.PriceLabel = kit.Text(row, "", Lettering.Body, Place.At(18, 20, 108, 32), TextAlignment.MiddleLeft);
        panel.PriceIcon = kit.LoadedPicture<LoadAsyncImage>(row, Place.Around(148, 36).Sized(52, 52));
        panel.PriceValue = kit.Text(row, "", Lettering.Heading with { Size = 36 }, Place.At(174, 14, 116, 44), TextAlignment.MiddleLeft);
        kit.Text(row, "所持", Lettering.Note, Place.At(302, 24, 40, 24), TextAlignment.MiddleLeft);
        panel.MoneyIcon = kit.LoadedPicture<LoadAsyncImage>(row, Place.Around(356, 36).Sized(34, 34));
        // Ends at 468 in a row that is 484 wide. Longer sums have only these 96 to fit in.
        panel.MoneyValue = kit.Text(row, "", Lettering.Price, Place.At(372, 20, 96, 32), TextAlignment.MiddleRight);
    }
}

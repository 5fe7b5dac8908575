/*
 * Builds two windows, one with the details of an item and one with the materials and money a
 * recipe takes, and the material icon used in the second. The detail window is a column of header,
 * text, body and two rows of buttons, and its height follows its content; the recipe window has a
 * fixed height. Both methods store the changing parts in the fields of their panel, where they are
 * filled, shown or hidden later. The private helpers lay out rows and make buttons and sums.
 */
using System;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Windows that tell all about a thing.</summary>
public static class DetailScreens
{
    const float Width = 520;
    const float Margin = 22;

    public static PanelItemDetail Detail(Kit kit)
    {
        var panel = kit.Screen<PanelItemDetail>("PanelItemDetail");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel, 0.65f);
        // The height of 400 is only a start, as the fitter below replaces it with the preferred
        // height of the column.
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(Width, 400));
        var column = panel.DialogRoot.Add<ColumnLayout>();
        (column.FillsWidth, column.SetsHeight) = (true, true);
        panel.DialogRoot.Add<SizeFitter>().Height = FitKind.Preferred;
        // The background is a child of the column too. Unless the layout ignores it, it would be
        // stacked as a row of its own instead of filling the dialog. It takes hits so that a tap
        // on the card does not reach the shade.
        var card = kit.Picture(panel.DialogRoot, "ui/card", Place.Fill());
        (card.HitTest, card.Add<LayoutElement>().Ignored) = (true, true);
        // Must come before the body, because the column stacks its children in the order in which
        // they are added.
        AddHeader(kit, panel);

        var body = kit.Stack(panel.DialogRoot, "body", 12);
        (body.PaddingLeft, body.PaddingRight, body.PaddingTop, body.PaddingBottom) = (Margin, Margin, 16, 28);
        panel.DetailText = kit.Paragraph(body, "", Lettering.Body, Place.Strip(0, 30), TextAlignment.UpperCentre);
        panel.Body = kit.DetailBody(body, 12);
        // The buttons are split over two rows of three. The panel gets them one by one, so it can
        // show just those that suit the item.
        var ways = Buttons(kit, body);
        panel.RecipeButton = WideButton(kit, ways, "材料を見る", panel.OnClickRecipe, ButtonKind.Main);
        panel.UpgradeButton = WideButton(kit, ways, "育てかた", panel.OnClickUpgrade, ButtonKind.Main);
        panel.EquipButton = WideButton(kit, ways, "装備", panel.ClickEquip, ButtonKind.Main);
        var trades = Buttons(kit, body);
        panel.HowToGetButton = WideButton(kit, trades, "手に入れかた", panel.OnClickHowToGet, ButtonKind.Main);
        panel.SwapButton = WideButton(kit, trades, "交換", panel.ClickSwap, ButtonKind.Normal);
        panel.SellButton = WideButton(kit, trades, "売却", panel.ClickSell, ButtonKind.Normal);

        // The rows are handed over as well, so that an empty one can be switched off and takes no
        // height in the column.
        panel.ButtonRows = [ways.Object, trades.Object];

        var close = kit.RoundButton(panel.DialogRoot, "close", Place.TopRight(14, 12).Centred(), panel.OnClickClose);
        // Hangs on the corner of the dialog, so the column must not give it a row.
        close.Add<LayoutElement>().Ignored = true;
        return panel;
    }

    /// <summary>What a recipe takes.</summary>
    public static ItemDetailRecipe Recipe(Kit kit)
    {
        var panel = kit.Screen<ItemDetailRecipe>("ItemDetailRecipe");
        // One above the detail window, so that the recipe covers it when both are open.
        panel.Depth = PanelDepths.Window + 1;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel, 0.65f);
        // The height is fixed and the parts fill it: the well ends at 278, and the button of 70
        // stands from 292 to 362, 22 above the lower edge.
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(Width, 384));
        var card = kit.Card(panel.DialogRoot, Place.Fill());
        kit.Tape(card, "材料", Place.Around(110, 4), "teal_short");
        // The height of 150 is that of a material icon, so the icons fit the row exactly.
        var row = kit.Make<RowLayout>(card, "materials", Place.Strip(52, 150, 12, 12));
        row.Alignment = TextAlignment.MiddleCentre;
        panel.MaterialIconRoot = (RectTransform)row.Transform;
        // Built inside the row it serves, so that copies can be put beside it under the same root.
        panel.MaterialIconTemplate = kit.Material(row);
        // Lies over the same area as the row of materials, for a recipe that needs none.
        panel.NonMaterialText = kit.Text(card, "材料は いりません", Lettering.Body, Place.Strip(110, 30)).Object;
        var money = kit.Sheet(card, "ui/well", Place.Strip(222, 56, Margin, Margin));
        panel.NeedMoney = Sum(kit, money, "必要", 14);
        // Ends at 246 + 86 + 130 = 462 in a well of 520 - 2 × 22 = 476, which leaves the same 14
        // as on the left.
        panel.PosMoney = Sum(kit, money, "所持", 246);
        kit.Button(card, "とじる", Place.Bottom(22).Sized(220, 70), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    /// <summary>A material as recipes list it: the picture, how many there are of how many, and the name.</summary>
    public static MaterialIcon Material(this Kit kit, Component parent)
    {
        var icon = kit.Make<MaterialIcon>(parent, "material", Place.Middle(), 98, 150);
        var button = icon.Add<YarvButton>();
        // The longer name is needed because this class has a method called Buttons, which hides
        // the type of that name.
        button.ResouceSoundName = SampleWorld.Buttons.Click;
        button.TargetTransform = kit.Box(icon, "face", Place.Fill());
        button.OnClick.Bind(icon.OnTouchAction);
        var face = button.TargetTransform;
        kit.Picture(face, "ui/item_plain", Place.Top(4), 0.92f);
        // Shares its centre with the thumbnail: 30 + 17 and 14 + 33 both give 47. The thumbnail
        // starts inactive, so the sign is what shows while the picture loads.
        icon.LoadingImage = kit.Sign(face, "reload", Place.Top(30), 34, Palette.Ink.Light);
        icon.Thumbnail = kit.Make<RawImage>(face, "picture", Place.Top(14), 66, 66);
        icon.Thumbnail.HitTest = false;
        icon.Thumbnail.Object.Active = false;
        // The row sets the width of both labels by their text, so the two numbers stay side by
        // side and centred however many digits they have.
        var numbers = kit.Make<RowLayout>(face, "numbers", Place.Strip(96, 28));
        (numbers.SetsWidth, numbers.Alignment) = (true, TextAlignment.MiddleCentre);
        icon.PosNumText = kit.Text(numbers, "", Lettering.Price with { Size = 24 }, Place.Middle());
        icon.UseNumText = kit.Text(numbers, "", Lettering.Second with { Colour = Palette.Ink }, Place.Middle());
        icon.ItemName = kit.Text(face, "", Lettering.Note, Place.Strip(126, 22, 1, 1));
        // Comes last, when the icon has all its parts, since it is these that the copies are made
        // from.
        icon.AsTemplate();
        return icon;
    }

    static void AddHeader(Kit kit, PanelItemDetail panel)
    {
        var header = kit.Box(panel.DialogRoot, "header", Place.Strip(0, DetailPictures.Height));
        // A plain box has no preferred height, so without this the column would not keep room for
        // the header.
        header.Add<LayoutElement>().PreferredHeight = DetailPictures.Height;
        // In the order of DetailPictures.Names, which makes the position of a name the index of
        // its background.
        panel.SymbolBgSprites = [.. DetailPictures.Names.Select(name => kit.Sprites[name])];
        panel.SymbolBg = kit.Picture(header, "detail/plain", Place.Fill());
        kit.Picture(header, "detail/disc", Place.Around(100, 86));
        panel.IconImage = kit.Make<RawImage>(header, "picture", Place.Around(100, 86), 118, 118);
        panel.IconImage.HitTest = false;
        panel.TitleText = kit.Tape(header, "", Place.Around(150, 2), "yuzu");

        // The three lines of the header lie below one another without touching: 28 to 68, 74 to
        // 110 and 118 to 154.
        var name = Line(kit, header, 28, 40);
        panel.NameIcon = kit.Picture(name, "ui/type_sword", Place.Middle(), 1.2f);
        // The row sets the widths of its children, so the icon states the 38 it wants.
        panel.NameIcon.Add<LayoutElement>().PreferredWidth = 38;
        // Long names shrink to fit, but not below Lettering.Smallest; short ones keep the size of
        // the heading.
        panel.NameText = kit.Text(name, "", Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.Middle());
        (panel.NameText.Fits, panel.NameText.SmallestSize, panel.NameText.LargestSize) = (true, Lettering.Smallest, (int)Lettering.Heading.Size);
        panel.GenderIconSprites = [.. new[] { "none", "female", "male" }.Select(gender => kit.Sprites[$"ui/gender_{gender}"])];

        var grown = Line(kit, header, 74, 36);
        // RarityStars returns the row switched off, so the level stands alone on this line until a
        // rarity is shown.
        panel.RarityStar = kit.RarityStars(grown, Place.Middle().Sized(92, 36), 1.15f);
        var pill = kit.Box(grown, "level", Place.Middle(), 62, 36);
        pill.Add<LayoutElement>().PreferredWidth = 62;
        kit.Picture(pill, "ui/pill_leaf", Place.Fill());
        panel.LevelText = kit.Text(pill, "", (Lettering.Button with { Size = 22 }).On(Palette.Leaf), Place.Fill(4, 0, 4, 4));

        var stack = Line(kit, header, 118, 36);
        // The whole line is kept, so that label and number can be hidden together.
        panel.StackNumRoot = stack.Object;
        panel.StackNumLabelText = kit.Text(stack, "所持数", Lettering.Second with { Colour = Palette.Ink }, Place.Middle());
        panel.StackNumText = kit.Text(stack, "", Lettering.Heading, Place.Middle());

        var favourite = kit.Box(header, "favourite", Place.BottomRight(14, 10).Sized(190, 58));
        panel.FavoriteRoot = favourite.Object;
        kit.Text(favourite, "お気に入り", Lettering.Note with { Colour = Palette.Ink, Outline = Palette.White, OutlineWidth = 3 }, Place.Fill(0, 0, 66), TextAlignment.MiddleRight);
        // The button's own icon is switched off and two hearts take its place, both on the part
        // that the button moves, so they follow a press. They lie on the same spot, and the panel
        // decides which one shows.
        var heart = kit.RoundButton(favourite, "check", Place.Right(0), panel.OnClickFavorite, ButtonKind.Extra);
        heart.ButtonIcon!.Object.Active = false;
        panel.FavoriteOff = kit.Icon(heart.TargetTransform!, "heart_off", Place.Middle(0, -2.5f), 36).Object;
        panel.FavoriteOn = kit.Icon(heart.TargetTransform!, "heart", Place.Middle(0, -2.5f), 36).Object;
    }

    static RowLayout Line(Kit kit, Component header, float y, float height)
    {
        // Starts at 196, to the right of the picture, which ends at 100 + 59 = 159, and stops 30
        // before the right edge.
        var line = kit.Make<RowLayout>(header, "line", Place.Strip(y, height, 196, 30));
        (line.Spacing, line.SetsWidth, line.Alignment) = (8, true, TextAlignment.MiddleLeft);
        return line;
    }

    /// <summary>Buttons that share a row evenly.</summary>
    static RowLayout Buttons(Kit kit, Component body)
    {
        // The row is 520 - 2 × 22 = 476 wide. Two buttons get (476 - 14) / 2 = 231 each, three get
        // about 149.
        var row = kit.Make<RowLayout>(body, "buttons", Place.Strip(0, 70));
        (row.Spacing, row.SetsWidth, row.FillsWidth) = (14, true, true);
        return row;
    }

    static SceneObject WideButton(Kit kit, Component row, string text, Action onClick, ButtonKind kind)
    {
        var button = kit.Button(row, text, Place.Middle(), onClick, kind);
        // The same preferred width for all, whatever their text, is what makes the shares equal.
        button.Add<LayoutElement>().PreferredWidth = 70;
        return button.Object;
    }

    static Label Sum(Kit kit, Component well, string label, float x)
    {
        kit.Text(well, label, Lettering.Second, Place.At(x, 14, 44, 28), TextAlignment.MiddleLeft);
        // The coin spans x + 48 to x + 80, between the label that ends at x + 44 and the number
        // that starts at x + 86.
        kit.Icon(well, "coin", Place.Around(x + 64, 28), 32);
        // Only the number is returned, as the label and the coin do not change. It shows 0 until
        // the panel sets it.
        return kit.Text(well, "0", Lettering.Price, Place.At(x + 86, 12, 130, 32), TextAlignment.MiddleLeft);
    }
}

/*
 * Builds the blocks that describe an item: worth, skills, event bonus, food effect and
 * description. Each block is a Stack whose component is added to the column's own object, so rows
 * made under the block are laid out by that column. Rows come from DetailRow for a name with a
 * value, or from Sentence for longer text. Labels mostly start empty and are kept in the
 * components' properties to be filled later. DetailBody puts all five blocks into one outer
 * column.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Blocks that tell about a thing, in a column as wide as they are. Several screens show them.</summary>
public static class Details
{
    public const float RowHeight = 44;

    static readonly Lettering Slate = new(22, 0.045f, Palette.White);
    static readonly Lettering Numbers = new(24, 0.045f, Palette.White) { Spacing = 0.05f };

    /// <summary>A column that is as high as what it shows.</summary>
    public static ColumnLayout Stack(this Kit kit, Component parent, string name, float spacing = 8)
    {
        // The height of 0 is only a start: SetsHeight and the children's preferred heights decide
        // it, which is why fixed rows below carry a LayoutElement.
        var column = kit.Make<ColumnLayout>(parent, name, Place.Strip(0, 0));
        (column.Spacing, column.FillsWidth, column.SetsHeight) = (spacing, true, true);
        return column;
    }

    /// <summary>A dark row with an icon and a name on its left and a value on its right.</summary>
    public static ItemDetailParameter DetailRow(this Kit kit, Component parent, string label = "", bool hasMaximum = false, bool canBeLocked = false)
    {
        var box = kit.Box(parent, "row", Place.Strip(0, RowHeight));
        box.Add<LayoutElement>().PreferredHeight = RowHeight;
        kit.Picture(box, "ui/slate", Place.Fill());
        var row = box.Add<ItemDetailParameter>();

        // Both lines span the whole row and differ only in alignment, so a long name and a long
        // value can run into each other.
        var left = Line(kit, box, TextAlignment.MiddleLeft);
        row.Icon = kit.RowIcon(left, Place.Middle());
        row.LabelText = kit.Text(left, label, Slate, Place.Middle());
        var right = Line(kit, box, TextAlignment.MiddleRight);
        row.ValueText = kit.Text(right, "", Numbers, Place.Middle());
        // Made after the value in the same line, so it stands to its right, in smaller and paler
        // figures.
        if (hasMaximum)
            row.MaxValueText = kit.Text(right, "", Slate with { Size = 18, Colour = Palette.Rgb(0xC9C0E6) }, Place.Middle());
        // Rows that can't be locked end here, and their Mask is left unset.
        if (!canBeLocked)
            return row;

        var mask = kit.Picture(box, "ui/slate", Place.Fill());
        // Factors above 1 lighten the dark slate, and the alpha of 0.5 lets the row show through.
        mask.Colour = new Color(2.2f, 2.2f, 2.2f, 0.5f);
        kit.Icon(mask, "lock", Place.Left(6), 30);      // over its icon, so that one reads what is locked
        row.Mask = mask.AsTemplate();
        return row;
    }

    /// <summary>All blocks that a thing can have.</summary>
    public static ItemDetailBody DetailBody(this Kit kit, Component parent, float spacing)
    {
        // The order of the calls below is the order of the blocks from top to bottom.
        var body = kit.Stack(parent, "what it does", spacing).Add<ItemDetailBody>();
        body.EquipmentParameters = kit.EquipmentParameters(body);
        body.EquipmentSkills = kit.EquipmentSkills(body);
        body.EquipmentSlayerAttacks = kit.EventBonus(body);
        body.FoodEffect = kit.FoodEffect(body);
        body.MatItemDesc = kit.Description(body);
        return body;
    }

    public static ItemDetailEquipmentParameters EquipmentParameters(this Kit kit, Component parent)
    {
        var block = kit.Stack(parent, "worth").Add<ItemDetailEquipmentParameters>();
        block.StrengthUI = kit.DetailRow(block, hasMaximum: true);
        block.ElementUI = kit.DetailRow(block, hasMaximum: true);
        // The order fixes each sprite's index, from fire at 0 to dark at 4. Code that picks by
        // index depends on it.
        block.ElementIconSprites = [.. new[] { "fire", "water", "wood", "light", "dark" }.Select(element => kit.Sprites[$"icon/{element}_small"])];
        return block;
    }

    public static ItemDetailEquipmentSkills EquipmentSkills(this Kit kit, Component parent)
    {
        var block = kit.Stack(parent, "skills", 6).Add<ItemDetailEquipmentSkills>();
        block.LabelText = kit.BlockHeading(block, "武器スキル");
        // Select is lazy, but the spread runs it at once and only once, so exactly three rows
        // exist when the block is returned.
        block.Skills = [.. Enumerable.Range(0, 3).Select(_ => kit.DetailRow(block, canBeLocked: true))];
        return block;
    }

    public static ItemDetailEquipmentSlayerAttack EventBonus(this Kit kit, Component parent)
    {
        var block = kit.Stack(parent, "event", 6).Add<ItemDetailEquipmentSlayerAttack>();
        block.LabelText = kit.BlockHeading(block, "イベントボーナス");
        block.LabelText.Colour = Palette.Coral.Shade.ToColor();
        block.SlayerAttack = kit.Sentence(block, "ui/slate_event", Palette.Ink);
        return block;
    }

    public static ItemDetailFoodEffect FoodEffect(this Kit kit, Component parent)
    {
        var block = kit.Stack(parent, "food").Add<ItemDetailFoodEffect>();
        block.HpHeal = kit.DetailRow(block, "HP回復");
        block.HungerPoint = kit.DetailRow(block, "満腹度");
        // Placed inside the row's icon box, over the sign that could be loaded there, since this
        // row's picture is fixed.
        kit.Icon(block.HungerPoint.Icon, "onigiri", Place.Middle(), 28);
        block.BuffUi = kit.Sentence(block, "ui/slate", Palette.White);
        // Replaces the value that Sentence had pointed at the label, so this row shows a sentence
        // and a separate figure at its right.
        block.BuffUi.ValueText = kit.Text(block.BuffUi, "", Numbers, Place.Fill(14, 0, 14), TextAlignment.MiddleRight);
        // Otherwise the column would stack the figure below the sentence and grow by its height.
        block.BuffUi.ValueText.Add<LayoutElement>().Ignored = true;
        (block.HpIcon, block.SpIcon) = (kit.Sprites["icon/heart_small"], kit.Sprites["icon/star_small"]);
        return block;
    }

    public static ItemDetailMatItemDesc Description(this Kit kit, Component parent)
    {
        var block = kit.Stack(parent, "description", 10).Add<ItemDetailMatItemDesc>();
        kit.BlockHeading(block, "使いみち");
        block.UsageText = kit.Paragraph(block, "", Lettering.Body, Place.Strip(0, 30));
        // The picture needs its height stated, as the column sets the heights of its children.
        kit.Picture(block, "ui/rule", Place.Strip(0, 2)).Add<LayoutElement>().PreferredHeight = 2;
        block.DescText = kit.Paragraph(block, "", Lettering.Body with { Colour = Palette.Ink.Shade, Weight = 0.018f }, Place.Strip(0, 30));
        return block;
    }

    /// <summary>The sign of a row, which is loaded or given.</summary>
    /// <remarks>The pictures of signs reach a little beyond them.</remarks>
    static LoadAsyncImage RowIcon(this Kit kit, Component parent, Place place)
    {
        var box = kit.Box(parent, "icon", place.Sized(30, 30));
        box.Add<LayoutElement>().PreferredWidth = 30;
        var icon = box.Add<LoadAsyncImage>();
        // At 42 in a box of 30 the picture reaches 6 beyond it on each side. The layout counts
        // only the box, and with HitTest off the picture takes no pointers.
        icon.Image = kit.Make<Image>(box, "sign", Place.Middle(), 42, 42);
        icon.Image.HitTest = false;
        return icon;
    }

    /// <summary>A row for a text of several lines, without a value.</summary>
    static ItemDetailParameter Sentence(this Kit kit, Component parent, string paper, SkiaSharp.SKColor colour)
    {
        // The left padding of 54 leaves room for the icon, which ends at 14 + 30 = 44, and a gap
        // of 10.
        var column = kit.Stack(parent, "sentence", 0);
        (column.PaddingLeft, column.PaddingRight, column.PaddingTop, column.PaddingBottom) = (54, 14, 9, 9);
        // Ignored by the layout, the paper fills the column however high the text makes it. It is
        // made first so that it lies behind the text.
        kit.Picture(column, paper, Place.Fill()).Add<LayoutElement>().Ignored = true;
        var row = column.Add<ItemDetailParameter>();
        row.Icon = kit.RowIcon(column, Place.Left(14));
        // RowIcon has put a LayoutElement on the icon's box. Ignoring it keeps the icon at its
        // place on the left instead of above the text.
        row.Icon.Get<LayoutElement>()!.Ignored = true;
        row.LabelText = kit.Paragraph(column, "", Slate with { Colour = colour }, Place.Strip(0, 30));
        // Label and value are the same object here, so whichever is written last is what shows.
        row.ValueText = row.LabelText;
        return row;
    }

    static Label BlockHeading(this Kit kit, Component block, string text)
    {
        // The box gives the heading a fixed height of 24 in the column, and the text fills it.
        var box = kit.Box(block, "heading", Place.Strip(0, 24));
        box.Add<LayoutElement>().PreferredHeight = 24;
        return kit.Text(box, text, Lettering.Second with { Weight = 0.045f }, Place.Fill(), TextAlignment.MiddleLeft);
    }

    /// <summary>
    /// One half of a row's content: it keeps 14 from both edges and puts its children 8 apart, in
    /// the order in which they are made.
    /// </summary>
    static RowLayout Line(Kit kit, Component box, TextAlignment alignment)
    {
        var line = kit.Make<RowLayout>(box, "line", Place.Fill(14, 0, 14));
        (line.Spacing, line.SetsWidth, line.Alignment) = (8, true, alignment);
        return line;
    }
}

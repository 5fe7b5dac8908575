/*
 * Builds the window on one ability, the smaller one on a super skill, and the row that shows a
 * single effect. Information places head and level at fixed spots on the card through AddHead and
 * AddLevel, and stacks the texts of varying length in a column between them and the buttons. The
 * panels get the parts to fill in, and their own methods answer the buttons.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>All about one ability.</summary>
static class AbilityScreen
{
    const float Width = 500;
    const float Height = 620;
    const float Margin = 24;

    public static PanelAbilityInformation Information(Kit kit)
    {
        var panel = kit.Screen<PanelAbilityInformation>("PanelAbilityInformation");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        panel.Background = kit.Shade(panel);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(Width, Height));
        var card = kit.Sheet(panel.DialogRoot, "ui/dialog", Place.Fill());
        panel.TitleLabel = kit.Tape(card, "", Place.Top(2).Centred(), "violet");
        AddHead(kit, panel, card);
        AddLevel(kit, panel, card);

        var column = kit.Stack(card, "texts", 10);
        // Keeps the column clear of the head above and the buttons below. Of the card's 500 by 620
        // it gets 452 by 312.
        Place.Fill(Margin, 188, Margin, 120).Apply(column.RectTransform, default);
        panel.AbilityEffectDesc = kit.Paragraph(column, "", Lettering.Body with { Size = 22 }, Place.Strip(0, 30));
        // Three rows are made in advance, from top to bottom, and each is blank until it gets an
        // effect.
        panel.EnchantUIs = [.. Enumerable.Range(0, 3).Select(_ => Effect(kit, column))];
        panel.GrowthBarLabel = kit.Paragraph(column, "", Lettering.Second with { Weight = 0.045f }, Place.Strip(0, 30));
        // The stated height keeps the rule a thin line within the stack.
        kit.Picture(column, "ui/rule", Place.Strip(0, 2)).Add<LayoutElement>().PreferredHeight = 2;
        panel.AbilityGrowthDesc = kit.Paragraph(column, "", Lettering.Body with { Size = 22 }, Place.Strip(0, 30));

        // This lone button and the menu below share the same place at the bottom. They are handed
        // over as separate objects, so that one can be hidden while the other is shown.
        panel.BackButton = kit.Button(card, "とじる", Place.Bottom(26).Sized(220, 74), panel.OnClickClose, ButtonKind.Cancel).Object;
        // The menu is 452 wide, and its buttons of 196 and 244 leave a gap of 12.
        var menu = kit.Box(card, "equip", Place.Bottom(26).Sized(Width - 2 * Margin, 74));
        panel.EquipMenuButtonsRoot = menu.Object;
        kit.Button(menu, "とじる", Place.Left(0).Sized(196, 74), panel.OnClickClose, ButtonKind.Cancel);
        kit.Button(menu, "装備する", Place.Right(0).Sized(244, 74), panel.OnClickEquipButton, ButtonKind.Main);
        return panel;
    }

    /// <summary>A super skill alone, without what it grows by.</summary>
    public static PanelSuperSkillInformation SuperSkill(Kit kit)
    {
        var panel = kit.Screen<PanelSuperSkillInformation>("PanelSuperSkillInformation");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Shade(panel);
        panel.WindowRectTransform = kit.Box(panel, "dialog", Place.Middle().Sized(Width, 340));
        var card = kit.Sheet(panel.WindowRectTransform, "ui/dialog", Place.Fill());
        kit.Tape(card, "奥義詳細", Place.Top(2).Centred(), "violet");
        panel.NameLabel = kit.Text(card, "", Lettering.Heading, Place.Strip(52, 40, Margin, Margin));
        // Between the name and the buttons 112 of the window's 340 remain for the text.
        panel.IconDescription = kit.Paragraph(card, "", Lettering.Body with { Size = 22 }, Place.Fill(Margin, 108, Margin, 120));
        kit.Button(card, "とじる", Place.BottomLeft(Margin, 26).Sized(196, 74), panel.OnTouchClose, ButtonKind.Cancel);
        kit.Button(card, "装備する", Place.BottomRight(Margin, 26).Sized(244, 74), panel.OnTouchOkButton, ButtonKind.Main);
        return panel;
    }

    static void AddHead(Kit kit, PanelAbilityInformation panel, Component card)
    {
        // Both frames lie on the same spot, one for normal and one for special abilities. The icon
        // is made after them, so that it lies on top, 12 units further in.
        panel.AbilityIconFrameNormal = kit.Picture(card, "ui/item_plain", Place.At(Margin, 54));
        panel.AbilityIconFrameSpecial = kit.Picture(card, "ui/item_light", Place.At(Margin, 54));
        panel.AbilityIcon = kit.LoadedPicture<LoadAsyncImage>(card, Place.At(Margin + 12, 66, 68, 68));
        panel.AbilityName = kit.Text(card, "", Lettering.Heading, Place.Strip(64, 36, 134, 74), TextAlignment.MiddleLeft);
        panel.WeaponTypeIcon = kit.Picture(card, "ui/type_sword", Place.TopRight(46, 82).Centred(), 1.4f);
        // The notice ends at 180, just above the column of texts that begins at 188.
        panel.UnavailableImage = kit.Text(
            card, "装備の「ジョブ」を 変えると、使えます。", Lettering.Note with { Colour = Palette.Coral.Shade }, Place.Strip(158, 22, Margin, Margin)).Object;
    }

    static void AddLevel(Kit kit, PanelAbilityInformation panel, Component card)
    {
        // Label, gauge and numbers share this box, so that they can be hidden together through
        // LevelRoot.
        var level = kit.Box(card, "level", Place.Strip(108, 36, 134, Margin));
        panel.LevelRoot = level.Object;
        panel.LevelText = kit.Text(level, "", Lettering.Body, Place.At(0, 2, 70, 30), TextAlignment.MiddleLeft);
        var gauge = kit.ThinGauge(level, "sky", Place.Fill(76, 20));
        panel.LevelUpGaugeFill = gauge.Fill;
        // The row sets the widths by the texts and aligns them to the right, so the slash stays
        // between the two numbers however long they grow.
        var numbers = kit.Make<RowLayout>(level, "experience", Place.TopRight(0, -3).Sized(180, 20));
        (numbers.SetsWidth, numbers.Alignment) = (true, TextAlignment.MiddleRight);
        panel.ExpText = kit.Text(numbers, "", Lettering.Note, Place.Middle());
        kit.Text(numbers, "/", Lettering.Note, Place.Middle());
        panel.ExpNextText = kit.Text(numbers, "", Lettering.Note, Place.Middle());
        // The mark belongs to the card and not to the level box, though it stands where the
        // level's label does. It can thus be shown while LevelRoot is hidden.
        panel.LevelMaxMark = kit.Text(
            card, "MAX", Lettering.Body with { Colour = Palette.Coral.Shade }, Place.At(134, 110, 80, 30), TextAlignment.MiddleLeft).Object;
    }

    /// <summary>Other screens tell of effects in the same way.</summary>
    public static EnchantUI Effect(Kit kit, Component column)
    {
        var row = kit.Make<EnchantUI>(column, "effect", Place.Strip(0, Details.RowHeight));
        row.Add<LayoutElement>().PreferredHeight = Details.RowHeight;
        // Lets the row fade as a whole, with slate, icon and texts.
        row.ChildCanvasGroup = row.Add<AlphaGroup>();
        kit.Picture(row, "ui/slate", Place.Fill());
        // The star merely gives the icon its place and size. It is taken out again at once, so
        // that a row without an icon shows none.
        row.Icon = kit.Icon(row, "star", Place.Left(28).Centred(), 38);
        (row.Icon.Sprite, row.Icon.Enabled) = (null, false);
        // The margin of 130 at the right keeps the label off the value, which takes up 14 + 112 =
        // 126 there.
        row.Label = kit.Text(row, "", new Lettering(22, 0.045f, Palette.White), Place.Fill(54, 0, 130), TextAlignment.MiddleLeft);
        row.UpValue = kit.Text(row, "", new Lettering(24, 0.067f, Palette.Yuzu), Place.Right(14).Sized(112, 30), TextAlignment.MiddleRight);
        return row;
    }
}

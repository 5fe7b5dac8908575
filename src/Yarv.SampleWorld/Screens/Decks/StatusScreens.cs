/*
 * Builds the window about one character, and the view inside it that other screens can place in a
 * column of their own. Status makes the frame, the head and the buttons, then calls StatusView for
 * the scrolling content. StatusView stacks blocks from top to bottom in the order of its calls and
 * stores their controls in a CharacterStatusView. The windows with details go to a separate
 * overlay. The numbers, names and pictures of the character are left for the panel and the view to
 * fill in.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>All about one character, in a window or in a column of another screen.</summary>
static class StatusScreens
{
    const float Width = 540;
    const float Height = 944;
    const float HeadHeight = 216;
    const float RowHeight = 34;

    static readonly Lettering Caption = Lettering.Note with { Colour = Palette.Rgb(0xC9C0E6), Size = 17 };
    static readonly Lettering Chalk = new(19, 0.045f, Palette.White);
    static readonly Lettering Sum = new(22, 0.045f, Palette.White) { Spacing = 0.05f };
    static readonly string[] Columns = ["基本", "装備", "スキル", "称号", "合計"];
    /// <summary>
    /// The order is the order of ParamRows. The last three have no fixed name, and their labels get
    /// a gradation for the element.
    /// </summary>
    static readonly string[] Values = ["HP", "SP", "攻撃", "防御", "", "", ""];
    static readonly (string Icon, string Name)[] Places = [("sword", "武器"), ("yellow_hat", "頭"), ("uniform", "体")];

    public static PanelCharacterStatus Status(Kit kit)
    {
        var panel = kit.Screen<PanelCharacterStatus>("PanelCharacterStatus");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        panel.BackGround = kit.Shade(panel);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(Width, Height));
        var card = kit.Sheet(panel.DialogRoot, "ui/dialog", Place.Fill());
        AddHead(kit, panel, card);

        // Starts 12 below the head and leaves 112 for the buttons, so 944 - 228 - 112 = 604 is
        // visible at a time.
        var view = panel.ScrollRect = kit.Column(card, Place.Fill(18, HeadHeight + 12, 4, 112), 12);
        view.OnScrolled.Bind(panel.OnScrollRectValueChanged);
        // The card serves as overlay, not the column, so the detail windows neither scroll with
        // the content nor take space in it.
        panel.StatusView = kit.StatusView(view.Content!, card);
        panel.ScrollButton = kit.RoundButton(card, "down", Place.Bottom(118).Sized(48, 48), panel.OnClickScrollButton, ButtonKind.Normal);
        // Lets the panel fade the button as a whole, sign included.
        panel.ScrollMark = panel.ScrollButton.Add<AlphaGroup>();
        panel.CloseButton = kit.Button(card, "とじる", Place.BottomLeft(22, 24).Sized(210, 74), panel.OnClickClose, ButtonKind.Cancel);
        panel.EquipButton = kit.Button(card, "装備", Place.BottomRight(22, 24).Sized(270, 74), panel.Equip, ButtonKind.Main);
        return panel;
    }

    /// <param name="overlay">Gets the small windows that open under a finger.</param>
    public static CharacterStatusView StatusView(this Kit kit, Component column, Component overlay)
    {
        var stack = kit.Stack(column, "status", 12);
        // The stack takes its height from its blocks, which is why each fixed block states a
        // preferred height.
        stack.Add<SizeFitter>().Height = FitKind.Preferred;
        var view = stack.Add<CharacterStatusView>();
        AddGrade(kit, view, stack);
        AddEquipment(kit, view, stack);
        AddValues(kit, view, stack);
        AddEffects(kit, view, stack);
        AddSkills(kit, view, stack);
        AddWindows(kit, view, overlay);
        return view;
    }

    static void AddHead(Kit kit, PanelCharacterStatus panel, Component card)
    {
        // Used for both sides of the job picture below, to keep its proportions.
        const float share = 0.72f;
        var strip = kit.Picture(card, "ui/cell", Place.Strip(0, HeadHeight));
        strip.Colour = Palette.Card.Light.ToColor();
        panel.CharacterBaseColor = strip.Add<CharacterBaseColor>();
        panel.CharacterBaseColor.ColorSetting = CharacterColours.Setting;
        // Three units larger than the paper on each side, 178 by 190 against 172 by 184, so it
        // shows as an ink outline.
        kit.Picture(card, "job/paper", Place.At(21, 11, 178, 190)).Colour = Palette.Ink.ToColor();
        kit.Picture(card, "job/paper", Place.At(24, 14, 172, 184));
        // Lies exactly on the plain paper and is handed to the panel, while the one beneath isn't
        // kept.
        panel.CharacterImageBase = kit.Picture(card, "job/paper", Place.At(24, 14, 172, 184));
        var window = kit.Box(panel.CharacterImageBase, "window", Place.Fill(6, 6, 6, 6));
        // Cuts the picture to the window, which is 160 by 172 after 6 is taken off each side.
        window.Add<ClipRect>();
        panel.CharacterImage = kit.Make<RawImage>(window, "picture", Place.Top(0).Sized(JobPictures.CardWidth * share, JobPictures.CardHeight * share));
        panel.CharacterImage.HitTest = false;
        panel.CharacterName = kit.Text(
            card, "", Lettering.ScreenTitle with { Colour = Palette.Ink, Outline = Palette.White, Size = 42 }, Place.At(216, 84, 300, 60), TextAlignment.MiddleLeft);
        (string Name, string Tape)[] roles = [("主役", "coral_short"), ("相棒", "teal_short"), ("助っ人", "violet_short")];
        // The three marks share one spot, so they would cover each other if shown together. The
        // panel gets their objects in the order of roles, and changing that order changes what an
        // index means.
        panel.CharacterRoles = [.. roles.Select(role =>
        {
            var mark = kit.Box(card, "role", Place.Around(296, 52), 150, 38);
            kit.Tape(mark, role.Name, Place.Middle(), role.Tape);
            return mark.Object;
        })];
    }

    /// <summary>A block of a fixed height in the column.</summary>
    static RectTransform Block(Kit kit, Component stack, string name, float height)
    {
        var block = kit.Box(stack, name, Place.Strip(0, height));
        // The box's own height isn't enough for the stack, which arranges its children by their
        // layout elements.
        block.Add<LayoutElement>().PreferredHeight = height;
        return block;
    }

    static void AddGrade(Kit kit, CharacterStatusView view, Component stack)
    {
        var row = Block(kit, stack, "grade", 54);
        view.RankIcon = kit.Blank(row, "rank", Place.Left(26).Centred(), 50);
        // Both start with the sword as a picture. The view gets the sprites for the weapon types
        // in the collection below.
        view.WeaponIcons = [.. Enumerable.Range(0, 2).Select(i => kit.Picture(row, "ui/type_sword", Place.Left(84 + i * 44).Centred(), 1.3f))];
        view.CharacterWeaponTypeIconCollection = new CharacterWeaponTypeIconCollection { Name = "WeaponType", Sprites = kit.All("ui/type_", WeaponCutouts.Types) };
        kit.Text(row, "グレード", Lettering.Second, Place.TopRight(250, 8).Sized(100, 36), TextAlignment.MiddleRight);
        // Measured from the right: the gauge covers 4 to 188, the value 196 to 242 and the caption
        // 250 to 350. A wider gauge means moving the other two.
        view.GradeValue = kit.Text(row, "", Lettering.Heading, Place.TopRight(196, 6).Sized(46, 40));
        view.GradeGauge = kit.ThinGauge(row, "yuzu", Place.TopRight(4, 20).Sized(184, 14)).Fill;
    }

    static void AddEquipment(Kit kit, CharacterStatusView view, Component stack)
    {
        const float row = 50;
        // Three pieces and a fourth line at 50 each, plus the 4 above and 12 below that the inner
        // boxes leave free: 216 in total.
        var card = Block(kit, stack, "equipment", 4 * row + 16);
        kit.Picture(card, "ui/card_white", Place.Fill(2, 2, 2, 8));
        // Two pages on the same spot, one for the real equipment and one for the looks. The view
        // gets both objects to show one at a time.
        var (real, looks) = (kit.Box(card, "real", Place.Fill(14, 4, 14, 12)), kit.Box(card, "looks", Place.Fill(14, 4, 14, 12)));
        (view.EquipmentRoot, view.AvatarEquipmentRoot) = (real.Object, looks.Object);
        view.Equipment = [.. Places.Select((place, i) => Piece(kit, real, place.Name, i * row))];
        // Uses the same table as the real pieces, so an index means the same part of the body in
        // both arrays.
        view.AvatarEquipment = [.. Places.Select((place, i) => Piece(kit, looks, place.Name, i * row))];
        kit.Text(real, "奥義", Lettering.Note, Place.At(0, 3 * row + 12, 64, 26), TextAlignment.MiddleLeft);
        view.SkillThumb = kit.LoadedPicture<LoadAsyncImage>(real, Place.At(68, 3 * row + 4, 42, 42));
        // The right margin of 140 keeps a long name clear of the switch, which reaches 126 into
        // this box.
        view.SkillName = kit.Text(real, "", Lettering.Body with { Size = 22 }, Place.Strip(3 * row + 8, 34, 120, 140), TextAlignment.MiddleLeft);
        kit.Text(looks, "見た目だけの きがえです", Lettering.Note, Place.At(0, 3 * row + 12, 300, 26), TextAlignment.MiddleLeft);
        // Hangs on the card and not on one of the pages, so it stays when either page is hidden.
        view.ChangeButtonLooks = kit.EquipmentSwitch(card, Place.BottomRight(14, 16).Sized(126, 46), view.OnClickEquipmentChangeButton);
    }

    static StatusEquipment Piece(Kit kit, Component parent, string name, float y)
    {
        var piece = kit.Make<StatusEquipment>(parent, name, Place.Strip(y, 50));
        kit.Picture(piece, "ui/rule", Place.Foot(2));
        kit.Text(piece, name, Lettering.Note, Place.At(0, 12, 64, 26), TextAlignment.MiddleLeft);
        piece.ItemThumb = kit.ItemPicture(piece, Place.At(68, 3), 44);
        // Starts after the picture, which ends at 68 + 44 = 112, and leaves 64 on the right for
        // the upgrade level.
        piece.EquipName = kit.Text(piece, "", Lettering.Body with { Size = 22 }, Place.Strip(8, 34, 120, 64), TextAlignment.MiddleLeft);
        piece.UpgradeLevel = kit.Upgrade(piece, Place.TopRight(0, 10));
        return piece;
    }

    static void AddValues(Kit kit, CharacterStatusView view, Component stack)
    {
        // Seven rows of 34 make 284 with the heading and the space below. The rows start at 30 and
        // end at 268, so a new entry in Values makes the table grow by itself.
        var table = Block(kit, stack, "values", 26 + Values.Length * RowHeight + 20);
        kit.Picture(table, "ui/slate", Place.Fill());
        for (var i = 0; i < Columns.Length; i++)
            kit.Text(table, Columns[i], Caption, Cell(i, 6, 24), TextAlignment.MiddleRight);
        view.ElementTextColorSetting = CharacterColours.Elements;
        view.ParamRows = [.. Values.Select((name, i) =>
        {
            // The row spans the full width of the table, so Cell gives the same columns here as
            // for the captions.
            var row = kit.Make<StatusParamRow>(table, "value", Place.Strip(30 + i * RowHeight, RowHeight));
            row.LabelText = kit.Text(row, name, Chalk, Place.At(14, 2, 92, 30), TextAlignment.MiddleLeft);
            if (name == "")
                row.LabelText.Add<GradationColor>();        // for the element
            row.BaseValue = Number(0, Chalk);
            row.EquipValue = Number(1, Chalk with { Colour = Palette.Yuzu });
            row.SkillValue = Number(2, Chalk with { Colour = Palette.Yuzu });
            row.TitleValue = Number(3, Chalk with { Colour = Palette.Yuzu });
            row.TotalValue = Number(4, Sum);
            return row;

            Label Number(int column, Lettering style) => kit.Text(row, "", style, Cell(column, 2, 30), TextAlignment.MiddleRight);
        })];

        // Counts from the right edge: column 4 is 16 away from it and column 0 is 16 + 4 * 78 =
        // 328 away. Cells are 74 wide, which leaves 4 between them.
        static Place Cell(int column, float y, float height) => Place.TopRight(16 + (Columns.Length - 1 - column) * 78, y).Sized(74, height);
    }

    /// <summary>Small tiles, as there may be many.</summary>
    static void AddEffects(Kit kit, CharacterStatusView view, Component stack)
    {
        kit.Heading(stack, "アビリティの効果");
        // Kept by the view to be shown when the character has no effects to list.
        view.SkillEmptyRoot = None(kit, stack);
        var grid = kit.Box(stack, "effects", Place.Strip(0, 0));
        grid.Grid(new(116, 44), 4, 8);
        var tile = view.ElementContent = kit.Make<EnchantUI>(grid, "effect", Place.At(0, 0));
        // Touches have to hit the tile for its hover handler to notice them.
        kit.Picture(tile, "ui/slate", Place.Fill()).HitTest = true;
        Fill(kit, tile, 30, Place.Fill(44, 0, 8));
        // Has to follow Fill, which creates the label. The object is switched off, but the field
        // stays set.
        tile.Label.Object.Active = false;      // its window tells the name
    }

    static void AddSkills(Kit kit, CharacterStatusView view, Component stack)
    {
        kit.Heading(stack, "装備のスキル");
        view.EquipmentEnchantInfoEmptyRoot = None(kit, stack);
        var row = view.EnchantInfoContent = kit.Make<EnchantUI>(stack, "skill", Place.Strip(0, Details.RowHeight));
        row.Add<LayoutElement>().PreferredHeight = Details.RowHeight;
        kit.Picture(row, "ui/slate", Place.Fill()).HitTest = true;
        // The value reaches 14 + 112 = 126 from the right edge, and the label stops at 130, so
        // they don't meet.
        Fill(kit, row, 34, Place.Right(14).Sized(112, 30));
    }

    /// <summary>
    /// Shared by the small tiles and the wide rows, which differ in the size of the sign and the
    /// place of the value. The caller adds the background first, so that it lies behind these
    /// parts.
    /// </summary>
    static void Fill(Kit kit, EnchantUI effect, float size, Place value)
    {
        effect.Add<PointerHoverHandler>();
        effect.ChildCanvasGroup = effect.Add<AlphaGroup>();
        effect.Icon = kit.Blank(effect, "sign", Place.Left(24).Centred(), size);
        // The sign has no picture yet, so it isn't drawn until it is enabled.
        effect.Icon.Enabled = false;
        effect.Label = kit.Text(effect, "", Chalk with { Size = 21 }, Place.Fill(50, 0, 130), TextAlignment.MiddleLeft);
        effect.UpValue = kit.Text(effect, "", Chalk with { Size = 21, Colour = Palette.Yuzu }, value, TextAlignment.MiddleRight);
    }

    static void Heading(this Kit kit, Component stack, string text)
    {
        var heading = kit.Caption(stack, text, Place.Strip(0, 24));
        // Gives the caption a height in the stack, as Block does for boxes.
        heading.Add<LayoutElement>().PreferredHeight = 24;
    }

    static SceneObject None(Kit kit, Component stack)
    {
        var row = Block(kit, stack, "none", 30);
        kit.Text(row, "なし", Lettering.Second, Place.Fill(14), TextAlignment.MiddleLeft);
        return row.Object;
    }

    static void AddWindows(Kit kit, CharacterStatusView view, Component overlay)
    {
        view.SkillInfoWindow = Window(64);
        view.SkillInfo = AbilityScreen.Effect(kit, view.SkillInfoWindow);
        // Replaces the place that the shared effect row was built with, so that it fits this
        // window.
        Place.Strip(8, Details.RowHeight, 10, 10).Apply((RectTransform)view.SkillInfo.Transform, default);

        view.EquipmentInfoWindow = Window(3 * 52 + 16);
        view.EquipmentInfos = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var line = kit.Make<CharacterStatusViewEquipmentInfo>(view.EquipmentInfoWindow, "piece", Place.Strip(6 + i * 52, 50, 12, 12));
            line.IconImage = kit.ItemPicture(line, Place.At(0, 3), 44);
            line.NameText = kit.Text(line, "", Lettering.Body with { Size = 22 }, Place.Fill(56), TextAlignment.MiddleLeft);
            return line;
        })];

        AlphaGroup Window(float height)
        {
            const float distance = -0.35f;      // from the finger to the window's lower edge
            // The anchor is a share of the window's height, so the distance is converted to stay
            // 0.35 * 64 = 22.4 units for any height. At 64 the share is -0.35, at 172 about -0.13.
            // Being negative, it puts the finger below the window.
            var window = kit.Box(overlay, "about", Place.Middle().Sized(330, height).On(new(0.5f, distance * 64 / height)));
            kit.Picture(window, "ui/card", Place.Fill());
            var group = window.Add<AlphaGroup>();
            // Otherwise the window could take the pointer from the tile that opened it, and end
            // the hover.
            group.BlocksPointer = false;
            return group;
        }
    }
}

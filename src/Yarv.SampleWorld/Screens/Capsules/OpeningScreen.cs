/*
 * Builds the panel that lies over the capsule stage and tells what came out. Opening makes its
 * parts from back to front: a button over the whole screen, the signs, one window for each kind of
 * prize, and the visible buttons last. Each window method gets a hidden window and its card from
 * Window, then adds rows, which the card's column stacks in the order they are made, so the order
 * of calls is the order on screen. Line, Heading, Prose, Amount, New, Bar and Experience are the
 * pieces the windows share. Nothing is filled in here: texts start empty or with a first value,
 * and the labels and images are left in fields for the window classes to use.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What lies before the small stage: rosette, caption, buttons, and for each kind of prize a window that tells about it.</summary>
static class OpeningScreen
{
    public const int Depth = 66;

    /// <summary>
    /// The greatest number of stars in a row; AddSigns makes one row more than this, because none
    /// counts too.
    /// </summary>
    const int MostStars = 5;

    /// <summary>
    /// From lowest to highest; the position here becomes the index into RarityLogos.
    /// </summary>
    static readonly string[] Ranks = ["c", "b", "a", "s"];

    public static PanelDevelopingOpen Opening(Kit kit)
    {
        var panel = kit.Screen<PanelDevelopingOpen>("PanelDevelopingOpen");
        panel.Depth = Depth;
        // Fills the whole panel and is therefore made first: what is made later lies over it, and
        // presses that hit nothing else come here and skip.
        kit.Make<YarvButton>(panel, "anywhere", Place.Fill()).OnClick.Bind(panel.OnClickSkip);
        AddSigns(kit, panel);
        panel.PanelCoin = Coin(kit, panel);
        panel.PanelItem = Item(kit, panel);
        panel.PanelAbility = Ability(kit, panel);
        panel.PanelCharacter = Character(kit, panel);
        panel.PanelRecipe = Recipe(kit, panel);
        panel.PanelFood = Food(kit, panel);
        panel.PanelJob = Job(kit, panel);
        panel.PanelOrb = Orb(kit, panel);
        // Comes after the windows, since each of them fills the panel and would otherwise lie over
        // the buttons.
        AddButtons(kit, panel);
        return panel;
    }

    /// <summary>
    /// Only the caption and the small capsule go into the signs box, so switching CapsuleSigns off
    /// leaves the rarity, the stars and the banners as they are.
    /// </summary>
    static void AddSigns(Kit kit, PanelDevelopingOpen panel)
    {
        var signs = kit.Box(panel, "signs", Place.Fill());
        panel.CapsuleSigns = signs.Object;
        panel.CategoryText = kit.Tape(signs, "", Place.Around(288, 124), "teal_short");
        panel.CapsuleImage = kit.Icon(signs, "capsule_red", Place.Around(506, 150), 62);
        panel.CapsuleImage.HitTest = false;

        // With x at -300 the base stands outside the left edge, so the logos are out of sight
        // until the base is moved.
        panel.RarityBase = kit.Box(panel, "rarity", Place.Around(-300, 222).Sized(10, 10));
        panel.RarityLogos = [.. Ranks.Select(rank => kit.Sprites[$"theatre/rank_{rank}"])];
        // Stamp and flash are the same picture at the same spot, each in a box of its own name, so
        // that they can be moved or scaled apart.
        panel.RarityLogo = Logo("stamp");
        panel.RarityLogoAdditive = Logo("flash");

        panel.GachaStarRoot = kit.Box(panel, "stars", Place.Top(150).Sized(10, 10));
        // The index is the number of stars: entry 0 is an empty row and entry 5 has five, so a
        // count can be used without subtracting one.
        panel.GachaStars = [.. Enumerable.Range(0, MostStars + 1).Select(count =>
        {
            var row = kit.Box(panel.GachaStarRoot, $"{count} stars", Place.Middle());
            // Spreads the stars 70 apart about the middle: three stand at -70, 0 and 70, four at
            // -105, -35, 35 and 105. Dividing by 2f matters, as whole numbers would push even rows
            // off centre. From three stars on, the whole row takes the rare picture.
            for (var i = 0; i < count; i++)
                kit.Picture(row, count > 2 ? "theatre/star_rare" : "theatre/star_plain", Place.Middle((i - (count - 1) / 2f) * 70, 0).Centred(), 0.8f);
            return row.Object;
        })];
        // Both banners stand at the same place, so showing them together would put one over the
        // other.
        panel.GetJobLogo = Banner("なかまになった！", "coral_wide");
        panel.GetOrbLogo = Banner("また 会えたね！", "teal_wide");

        panel.EventItemAmountBaseImage = kit.Picture(panel, "ui/money", Place.TopRight(20, 210).Sized(156, 48));
        panel.EventItemAmountText = kit.Text(panel.EventItemAmountBaseImage, "0", Lettering.Count with { Size = 26 }, Place.Fill(56, 0, 16), TextAlignment.MiddleRight);

        // Gives back the picture and not the box around it; the box is reached as its parent.
        Image Logo(string name) => kit.Picture(kit.Box(panel.RarityBase, name, Place.Middle().Sized(10, 10)), "theatre/rank_s", Place.Middle().Centred());

        // Gives back the box, so that tape and text are switched on and off as one.
        SceneObject Banner(string text, string tape)
        {
            var banner = kit.Box(panel, "banner", Place.Around(288, 548).Sized(10, 10));
            kit.Tape(banner, text, Place.Middle().Centred(), tape);
            return banner.Object;
        }
    }

    /// <summary>
    /// Some of these share a place: the draw and skip buttons in the lower right corner, the close
    /// button and the hint at the bottom. Which of them show at a given moment is left to the
    /// panel.
    /// </summary>
    static void AddButtons(Kit kit, PanelDevelopingOpen panel)
    {
        panel.CloseButton = kit.Button(panel, "とじる", Place.Bottom(24).Sized(240, 74), panel.OnClickClose, ButtonKind.Main);
        // Leads to the same method as the close button; only look and place differ.
        panel.BackButton = kit.Button(panel, "もどる", Place.BottomLeft(22, 24).Sized(150, 80), panel.OnClickClose, ButtonKind.Cancel);
        panel.PartyButton = kit.Button(panel, "パーティ", Place.BottomLeft(188, 24).Sized(160, 80), panel.OnClickParty);
        panel.GachaButton = PrizeScreens.DrawAgain(kit, panel, Place.BottomRight(20, 14), 0.8f);
        panel.GachaButton.OnClick.Bind(panel.OnClickGacha);
        panel.NextText = kit.Text(panel, "タップで つぎへ", Lettering.Count, Place.Bottom(43).Sized(240, 30));
        // The hint is the one part made here that starts out hidden.
        panel.NextText.Object.Active = false;
        panel.SkipButton = kit.SmallButton(panel, "スキップ", Place.BottomRight(20, 30).Sized(140, 56), panel.OnClickSkipButton, ButtonKind.Cancel);
    }

    /// <summary>A card that is as high as what it tells, and stands above the buttons.</summary>
    static (T Window, ColumnLayout Card) Window<T>(Kit kit, Component panel, string title, string tape = "coral_short") where T : ResultWindow, new()
    {
        // The window itself fills the panel and bears the name of its type; the card is the box
        // inside it.
        var window = kit.Make<T>(panel, typeof(T).Name, Place.Fill());
        // The height of 100 is only a start. The fitter below replaces it with what the column
        // needs: padding, rows and 8 between rows. The coin window, with its single row of 96,
        // comes to 32 + 96 + 26 = 154.
        window.Window = kit.Box(window, "window", Place.Bottom(124).Sized(536, 100));
        var card = window.Window.Add<ColumnLayout>();
        (card.FillsWidth, card.SetsHeight, card.Spacing) = (true, true, 8);
        (card.PaddingLeft, card.PaddingRight, card.PaddingTop, card.PaddingBottom) = (20, 20, 32, 26);
        window.Window.Add<SizeFitter>().Height = FitKind.Preferred;
        // Made first so that it lies under the rows, and ignored by the layout so that it covers
        // the card instead of being stacked as a row.
        kit.Picture(card, "ui/card", Place.Fill()).Add<LayoutElement>().Ignored = true;
        // An empty title means no tape at all. Tape hands back its label, but the card's child is
        // the tape around it, so the parent has to carry the element that keeps it out of the
        // column.
        if (title != "")
            kit.Tape(card, title, Place.Around(116, 2), tape).Transform.Parent!.Add<LayoutElement>().Ignored = true;
        // Hidden windows let all eight be built at once; one shows only when it is switched on.
        window.Object.Active = false;
        return (window, card);
    }

    /// <summary>Room of a certain height in a card.</summary>
    static RectTransform Line(Kit kit, Component card, float height)
    {
        var line = kit.Box(card, "line", Place.Strip(0, height));
        // The column asks for the preferred height, and a bare box has none to offer; without this
        // the row would not get its room.
        line.Add<LayoutElement>().PreferredHeight = height;
        return line;
    }

    /// <summary>
    /// Left and right are the room kept free beside the text, such as 58 for the weapon picture in
    /// a recipe's row.
    /// </summary>
    static Label Heading(Kit kit, Component line, float left = 8, float right = 8) =>
        kit.Text(line, "", Lettering.Heading with { Size = 32 }, Place.Fill(left, 0, right), TextAlignment.MiddleLeft);

    /// <summary>
    /// Hangs on the card's upper right corner: it starts 20 above the edge, so 36 of its 56 lie
    /// inside. It is ignored by the column and can therefore be added at any point. Only the
    /// number's label is returned.
    /// </summary>
    static Label Amount(Kit kit, Component card, string icon = "")
    {
        var row = kit.Box(card, "amount", Place.TopRight(66, -20).Sized(170, 56));
        row.Add<LayoutElement>().Ignored = true;
        kit.Picture(row, "ui/money", Place.Fill());
        kit.Text(row, "×", Lettering.Count, Place.Left(18).Sized(24, 40));
        if (icon != "")
            kit.Icon(row, icon, Place.Left(18).Centred(), 52);
        return kit.Text(row, "0", Lettering.Count with { Size = 34 }, Place.Fill(40, 0, 18), TextAlignment.MiddleRight);
    }

    static Image New(Kit kit, Component card)
    {
        var mark = kit.Picture(card, "ui/new", Place.TopRight(26, 2).Centred(), 1.1f);
        // Keeps the mark on its corner; otherwise the column would give it a row.
        mark.Add<LayoutElement>().Ignored = true;
        return mark;
    }

    /// <summary>
    /// Stands in the column without a Line around it, so that its height is not fixed and the card
    /// can grow with the text. The 30 is only a first height.
    /// </summary>
    static Label Prose(Kit kit, Component card) => kit.Paragraph(card, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(0, 30));

    static PanelDevelopingOpenCoin Coin(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenCoin>(kit, panel, "オンブー", "yuzu_short");
        var line = Line(kit, card, 96);
        kit.Icon(line, "coin", Place.Left(70).Centred(), 76);
        window.ItemCount = kit.Text(line, "0", Lettering.Heading with { Size = 66 }, Place.Fill(120, 0, 40), TextAlignment.MiddleRight);
        return window;
    }

    static PanelDevelopingOpenItem Item(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenItem>(kit, panel, "アイテム", "teal_short");
        window.ItemName = Heading(kit, Line(kit, card, 44));
        // Three layers: the line keeps 40 of height in the column, the well fills the line, and
        // the text sits inside the well.
        window.UseType = kit.Text(kit.Frame(Line(kit, card, 40), "ui/well", Place.Fill()), "", Lettering.Second with { Colour = Palette.Ink }, Place.Fill(12, 0, 12), TextAlignment.MiddleLeft);
        window.Description = Prose(kit, card);
        window.ItemCount = Amount(kit, card);
        return window;
    }

    static PanelDevelopingOpenFood Food(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenFood>(kit, panel, "フード", "yuzu_short");
        window.ItemName = Heading(kit, Line(kit, card, 44));
        window.ItemDetailFood = kit.FoodEffect(card);
        window.ItemCount = Amount(kit, card);
        window.NewImage = New(kit, card);
        return window;
    }

    static PanelDevelopingOpenRecipe Recipe(Kit kit, Component panel)
    {
        // The blank is on purpose: an empty title would leave out the tape, and the next line
        // needs its label, since the title of a recipe is set later.
        var (window, card) = Window<PanelDevelopingOpenRecipe>(kit, panel, " ");
        // Finds the tape by its name, which contains the default tape of Window. With another tape
        // here, Find would come back empty and this line would fail.
        window.TitleText = card.Object.Find("tape_coral_short")!.Get<Label>(Scope.Children)!;
        var head = Line(kit, card, 46);
        window.TopIconImage = kit.Picture(head, "ui/type_sword", Place.Left(26).Centred(), 1.4f);
        // Index 0 is for no gender, 1 for female and 2 for male.
        window.GenderIconSprites = [.. new[] { "none", "female", "male" }.Select(gender => kit.Sprites[$"ui/gender_{gender}"])];
        window.NameText = Heading(kit, head, 58);
        window.EquipmentParamaters = kit.EquipmentParameters(card);
        window.AbilityInfo = kit.EquipmentSkills(card);
        window.DescriptionText = Prose(kit, card);
        window.ItemCount = Amount(kit, card);
        window.NewImage = New(kit, card);
        return window;
    }

    static PanelDevelopingOpenOrb Orb(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenOrb>(kit, panel, "とくべつな もの", "violet_short");
        var head = Line(kit, card, 64);
        window.ItemIcon = kit.Make<Image>(head, "icon", Place.Left(34).Centred(), 60, 60);
        window.ItemName = Heading(kit, head, 80);
        window.UsageText = kit.Text(Line(kit, card, 32), "", Lettering.Body, Place.Fill(8, 0, 8), TextAlignment.MiddleLeft);
        window.Description = Prose(kit, card);
        return window;
    }

    /// <summary>
    /// Public, and content with any component as parent, so the window can also be used outside
    /// this panel. It has no title tape; the name in the first row takes that part.
    /// </summary>
    public static PanelDevelopingOpenJob Job(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenJob>(kit, panel, "");
        var head = Line(kit, card, 54);
        window.CharacterName = kit.Text(head, "", Lettering.Heading with { Size = 46 }, Place.At(8, 0, 170, 54), TextAlignment.MiddleLeft);
        window.JobName = kit.Text(kit.Picture(head, "ui/pill_dark", Place.At(190, 9).Sized(150, 36)), "", Lettering.Gauge, Place.Fill(10, 0, 10));
        // Two pictures, at 372 and 418, so an index past 1 finds nothing.
        window.WeaponTypes = [.. Enumerable.Range(0, 2).Select(i => kit.Picture(head, "ui/type_sword", Place.Around(372 + i * 46, 27), 1.4f))];
        var skill = kit.Frame(Line(kit, card, 58), "ui/well", Place.Fill());
        window.SuperSkillIcon = kit.Make<Image>(skill, "icon", Place.Left(32).Centred(), 44, 44);
        window.SuperSkillName = kit.Text(skill, "", Lettering.Body with { Size = 26 }, Place.Fill(64, 0, 80), TextAlignment.MiddleLeft);
        kit.Text(skill, "奥義", Lettering.Second, Place.Right(14).Sized(70, 30), TextAlignment.MiddleRight);
        window.Description = Prose(kit, card);
        window.NewImage = New(kit, card);
        return window;
    }

    /// <summary>
    /// The first row holds face, names and weapon, then come the description and a gauge with level
    /// and experience. The shine is made last and so lies over the rows.
    /// </summary>
    static PanelDevelopingOpenAbility Ability(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenAbility>(kit, panel, "アビリティ", "violet_short");
        var head = Line(kit, card, 76);
        window.CharacterFaceImage = kit.Make<Image>(head, "face", Place.Left(40).Centred(), 76, 76);
        window.CharacterName = kit.Text(head, "", Lettering.Second, Place.At(90, 2, 200, 26), TextAlignment.MiddleLeft);
        window.AbilityName = kit.Text(head, "", Lettering.Heading with { Size = 32 }, Place.Fill(90, 28, 60), TextAlignment.MiddleLeft);
        window.WeaponIcon = kit.Make<Image>(head, "weapon", Place.Right(28).Centred(), 44, 44);
        window.AbilityEfficacy = Prose(kit, card);

        window.GaugeRoot = Line(kit, card, 66);
        (window.GaugeImage, window.GaugeLine) = Bar(kit, window.GaugeRoot, "sky");
        kit.Text(window.GaugeRoot, "Lv", Lettering.Note, Place.At(6, 8, 30, 26));
        window.Proficiency = kit.Text(window.GaugeRoot, "1", Lettering.Heading with { Size = 34 }, Place.At(34, 0, 76, 38), TextAlignment.MiddleLeft);
        (window.ExpRoot, window.CurrentExp, window.MaxExp) = Experience(kit, window.GaugeRoot);
        window.NewImage = New(kit, card);

        var shine = kit.Picture(card, "theatre/halo", Place.Left(60).Centred(), 0.7f);
        // Keeps the shine out of the column, where it would push the rows apart.
        shine.Add<LayoutElement>().Ignored = true;
        window.OugiAnimator = shine.Add<Animator>();
        var graph = new StateGraph("super skill");
        // Grows fast to 1.8, then slowly on to 2.4 while the colour's fourth channel falls from 1
        // to 0. The empty path in the clip means the shine itself, as the animator sits on it.
        var size = StageBuilder.Keys((0, 0.2f), (0.3f, 1.8f), (0.6f, 2.4f));
        graph.State("shine", clip: new Clip("shine", 0.6f).Scale("", size, size)
            .Animate<Image>("", nameof(Image.Colour), null, null, null, StageBuilder.Keys((0, 1), (0.3f, 1), (0.6f, 0))));
        window.OugiAnimator.Table = new ClipTable(graph);
        return window;
    }

    /// <summary>
    /// Name and gauge go into the card, while the banner and the grade-up sign hang on the window,
    /// so the column does not stack them and they keep their own place on the screen.
    /// </summary>
    static PanelDevelopingOpenCharacter Character(Kit kit, Component panel)
    {
        var (window, card) = Window<PanelDevelopingOpenCharacter>(kit, panel, "");
        var head = Line(kit, card, 58);
        window.CharacterName = kit.RichText(head, "", Lettering.Heading with { Size = 42 }, Place.Fill(8, 0, 120), TextAlignment.MiddleLeft);
        window.WeaponIcon = kit.Picture(head, "ui/type_sword", Place.Right(32).Centred(), 1.5f);
        window.WeaponSprites = new CharacterWeaponTypeIconCollection { Name = "WeaponTypes", Sprites = kit.All("ui/type_", WeaponCutouts.Types) };

        var gauge = Line(kit, card, 66);
        // One group over the whole row, so that gauge, grade and experience fade together.
        window.GaugeRoot = gauge.Add<AlphaGroup>();
        (window.GaugeImage, window.LightImage) = Bar(kit, gauge, "yuzu");
        // Covers the same strip as the gauge and is made after it, so it lies on top; it starts
        // fully transparent.
        window.GaugeMaxImage = kit.Picture(gauge, "ui/shade", Place.Foot(24));
        window.GaugeMaxImage.Colour = Color.White.Faded(0);
        kit.Text(gauge, "グレード", Lettering.Note, Place.At(6, 8, 80, 26));
        window.GradeText = kit.Text(gauge, "1", Lettering.Heading with { Size = 34 }, Place.At(88, 0, 60, 38), TextAlignment.MiddleLeft);
        (window.ExpRoot, window.CurrentExpText, window.MaxExpText) = Experience(kit, gauge);

        var banner = kit.Box(window, "new friend", Place.Around(288, 520).Sized(10, 10));
        kit.Tape(banner, "なかまになった！", Place.Middle().Centred(), "coral_wide");
        window.NewCharacterLogo = banner.Object;
        window.GradeupCharacterLogoBG = kit.Picture(window, "ui/shade", Place.Strip(400, 110));
        window.GradeupCharacterLogoBG.Colour = Palette.Ink.ToColor().Faded(0.75f);
        var logo = kit.Box(window.GradeupCharacterLogoBG, "grade up", Place.Middle().Sized(10, 10));
        kit.Text(logo, "グレードアップ！", Lettering.ScreenTitle with { Size = 56, Colour = Palette.Yuzu }, Place.Middle().Sized(540, 90));
        window.GradeupCharacterLogoAnimator = logo.Add<Animator>();
        var graph = new StateGraph("grade up");
        // Coming in, the sign drops from 2.4 to 0.9 and settles at 1; going out, it shrinks from 1
        // to nothing. No transition joins the two states here, so each has to be asked for by its
        // name.
        var (come, go) = (StageBuilder.Keys((0, 2.4f), (0.2f, 0.9f), (0.3f, 1)), StageBuilder.Keys((0, 1), (0.25f, 0)));
        graph.State("IN", clip: new Clip("IN", 0.3f).Scale("", come, come));
        graph.State("OUT", clip: new Clip("OUT", 0.25f).Scale("", go, go));
        window.GradeupCharacterLogoAnimator.Table = new ClipTable(graph);
        return window;
    }

    /// <summary>A gauge along the lower edge, with a light at its end.</summary>
    static (Image Fill, Image Light) Bar(Kit kit, Component parent, string colour)
    {
        var trough = kit.Picture(parent, "ui/gauge", Place.Foot(24));
        var fill = kit.Picture(trough, $"ui/gauge_{colour}", Place.Fill());
        fill.FillAmount = 0;
        // Starts at the left end, where an empty gauge stops, and transparent. It is a child of
        // the trough and not of the fill, so it has to be moved along whenever FillAmount changes.
        var light = kit.Picture(trough, "effect/glow", Place.Left(0).Centred(), 0.8f);
        light.Colour = Color.White.Faded(0);
        return (fill, light);
    }

    static (SceneObject Root, Label Current, Label Needed) Experience(Kit kit, Component parent)
    {
        // Sets widths from the texts and aligns to the right, so the numbers stay close to the
        // slash whatever their length.
        var row = kit.Make<RowLayout>(parent, "experience", Place.TopRight(6, 4).Sized(200, 32));
        (row.SetsWidth, row.Alignment, row.Spacing) = (true, TextAlignment.MiddleRight, 4);
        var current = kit.Text(row, "0", Lettering.Price, Place.Middle());
        kit.Text(row, "/", Lettering.Second, Place.Middle());
        // The needed amount is made only here, after the slash, because the row stands in the
        // order of making.
        return (row.Object, current, kit.Text(row, "0", Lettering.Second, Place.Middle()));
    }
}

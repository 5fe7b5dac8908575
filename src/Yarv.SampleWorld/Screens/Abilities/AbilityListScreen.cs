/*
 * Builds the ability page of the phone: a head with the pupil's portrait, grade and members, a
 * scrolling list, a foot of tabs, and the parts that present new abilities. Build makes the panel,
 * then passes it through four steps, each of which hangs its elements on it and stores in its
 * fields those the panel is to handle. Taps are bound to methods of the panel, or of the ability
 * row itself. The grade block, the ability row, the job card and the job dot are built once and
 * switched off, so they don't show as they stand.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a pupil can do: a page of his portfolio, with tabs at its foot.</summary>
public static class AbilityListScreen
{
    const float HeadTop = 88, HeadHeight = 200;
    /// <summary>
    /// Comes to 298, which leaves 10 below the head. AddList uses it as the list's upper margin, so
    /// the list moves along when the head grows.
    /// </summary>
    const float ListTop = HeadTop + HeadHeight + 10;
    const float FootHeight = 112;
    const int Columns = 4;

    static readonly Vector2 Cell = new(122, 152);

    /// <summary>Before its neighbours.</summary>
    const int StripOrder = PanelSceneBase.CharacterSortingOrder + 5;

    /// <summary>
    /// The order counts: AddFoot casts a tab's position to AbilityListViewType, and takes the last
    /// one as the job button. A new or moved tab must keep to both.
    /// </summary>
    static readonly (string Icon, string Name)[] Tabs = [("bulb", "基本"), ("paper_flower", "特別"), ("medal", "ジョブ")];

    public static PanelSmartPhoneNewAbility Build(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneNewAbility>("アビリティ", "bulb");
        app.Depth = PanelDepths.Phone;
        AddHead(kit, app);
        AddList(kit, app);
        AddFoot(kit, app);
        AddPresentation(kit, app);
        return app;
    }

    static void AddHead(Kit kit, PanelSmartPhoneNewAbility app)
    {
        var head = kit.Box(app, "pupil", Place.Strip(HeadTop, HeadHeight, 20, 20));
        kit.Picture(head, "ui/card", Place.Fill());
        var window = kit.Box(head, "window", Place.Fill(4, 4, 4, 10));
        window.Add<ClipRect>();
        kit.Picture(window, "job/page", Place.At(0, -60));
        app.AbilityGetImage = kit.Make<Image>(window, "portrait", Place.TopRight(-50, -52), JobPictures.PageWidth * 0.78f, JobPictures.PageHeight * 0.78f);
        app.AbilityGetImage.HitTest = false;
        app.CharacterName = kit.Text(
            window, "", Lettering.Heading with { Size = 36, Outline = Palette.White, OutlineWidth = 3 }, Place.At(18, 12, 220, 46), TextAlignment.MiddleLeft);
        kit.Text(window, "グレード", Lettering.Body with { Size = 20, Outline = Palette.White }, Place.At(18, 62, 90, 28), TextAlignment.MiddleLeft);
        app.GradeNumText = kit.Text(
            window, "", Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.At(106, 58, 60, 34), TextAlignment.MiddleLeft);
        app.GradeProgressImage = kit.ThinGauge(window, "yuzu", Place.At(18, 94, 190, 14)).Fill;
        // The icons hang on the head, outside the clipped window, with centres at 54, 128 and 202.
        // The first is shown full size, the others at 0.84. A tap passes on the icon's position,
        // so the order here is also what OnClickCharacterButton goes by.
        app.CharacterIcons = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var icon = kit.Make<CharacterIcon>(head, "member", Place.Around(54 + i * 74, 152), 70, 70);
            kit.AddFace(icon, Place.Middle());
            icon.Transform.LocalScale = new Vector3(i == 0 ? 1 : 0.84f);
            var tap = icon.Add<YarvButton>();
            tap.ResouceSoundName = Buttons.Click;
            tap.OnClick.Bind(app.OnClickCharacterButton, i);
            return icon;
        })];
    }

    static void AddList(Kit kit, PanelSmartPhoneNewAbility app)
    {
        var sheet = kit.Card(app, Place.Fill(12, ListTop, 12, FootHeight + 6));
        app.ContentsCanvasGroup = kit.Box(sheet, "list", Place.Fill(10, 8, 4, 14)).Add<AlphaGroup>();
        app.AbilityScrollRect = kit.Column(app.ContentsCanvasGroup, Place.Fill(), 4);
        var content = app.AbilityScrollRect.Content!;
        app.JobContent = Jobs(kit, app, content).Object;
        app.GradeContentsRoot = Column(kit, content, "reached");
        app.NeedGradeContentsRoot = Column(kit, content, "to come");
        var cover = kit.Make<Image>(app.NeedGradeContentsRoot, "cover", Place.Fill());
        (cover.Colour, cover.HitTest) = (Palette.Paper.Light.ToColor().Faded(0.55f), false);
        // Without this the column would give the cover a place of its own among the blocks;
        // ignored, it lies over the whole column and grows with it. With HitTest off, taps go
        // through it to the rows.
        cover.Add<LayoutElement>().Ignored = true;
        app.NeedGradeCover = cover.RectTransform;

        app.GradeAbilityList = Grade(kit, app);
        app.TempAbilityListButton = AbilityRow.Build(kit, app, Cell);
        // Hangs on the sheet and not on the content, so it stays at the foot while the list
        // scrolls.
        app.NeedGradeInfo = kit.Picture(sheet, "ui/pill_dark", Place.Bottom(18).Sized(500, 40)).Add<AlphaGroup>();
        kit.Text(app.NeedGradeInfo, "たたかいやカプセルで グレードが上がると おぼえます", Lettering.Gauge with { Size = 18 }, Place.Fill(12, 0, 12));
        app.NeedGradeInfo.Interactable = false;
    }

    static GradeAbilityList Grade(Kit kit, PanelSmartPhoneNewAbility app)
    {
        var list = Column(kit, app, "grade").Add<GradeAbilityList>();
        var bar = kit.Box(list, "bar", Place.Strip(0, 42));
        kit.Picture(bar, "ui/rule", Place.Strip(24, 2, 130, 10));
        list.GradeText = kit.Text(bar, "", Lettering.Body with { Size = 22 }, Place.At(6, 8, 124, 32), TextAlignment.MiddleLeft);
        list.GradeBar = bar.Object;
        // The grid starts with no height and is fitted to its rows; the column around it is fitted
        // in turn. So a block grows with its abilities, and what stands below it moves down.
        var rows = kit.Box(list, "abilities", Place.Strip(0, 0));
        list.ButtonRoot = rows.Grid(Cell, Columns, 4);
        list.ButtonRoot.PaddingTop = 20;      // marks stand out above
        rows.Add<SizeFitter>().Height = FitKind.Preferred;
        list.Object.Active = false;
        return list;
    }

    /// <summary>
    /// Makes a column with no height of its own: the fitter sets it to what the children need, and
    /// FillsWidth stretches them across.
    /// </summary>
    static RectTransform Column(Kit kit, Component parent, string name)
    {
        var column = kit.Make<ColumnLayout>(parent, name, Place.Strip(0, 0));
        column.FillsWidth = true;
        column.Add<SizeFitter>().Height = FitKind.Preferred;
        return column.Object.MakeRect();
    }

    static RectTransform Jobs(Kit kit, PanelSmartPhoneNewAbility app, Component content)
    {
        const float width = 400, height = 128;
        // The 150 of height hold the cards from 2 to 130 and the dots from 134 to 148.
        var jobs = kit.Box(content, "jobs", Place.Strip(0, 150));
        var window = kit.Box(jobs, "window", Place.Top(2).Sized(width, height));
        window.Add<ClipRect>();
        // Cards are as wide as the window, 400, so one fills it and its neighbours in the row are
        // clipped.
        var strip = app.JobViewContentRoot = kit.Make<RowLayout>(window, "cards", Place.At(0, 0, width, height)).Object.MakeRect();
        var card = app.JobViewContent = kit.Make<AbilityJobContent>(strip, "job", Place.At(0, 0), width, height);
        kit.Picture(card, "ui/well", Place.Fill(6, 4, 6, 4));
        card.CharacterIcon = kit.Make<CharacterIcon>(card, "face", Place.Around(66, height / 2), 92, 92);
        kit.AddFace(card.CharacterIcon, Place.Middle());
        card.JobName = kit.Text(card, "", Lettering.Heading, Place.At(130, 18, 250, 40), TextAlignment.MiddleLeft);
        card.JobLimitText = kit.Text(card, "", Lettering.Note, Place.At(130, 70, 80, 28), TextAlignment.MiddleLeft);
        card.JobLimits = kit.Make<JobLevelStars>(card, "limits", Place.At(212, 62, 160, 44));
        card.JobLimits.IconImages = [.. Enumerable.Range(0, 3).Select(i => kit.Picture(card.JobLimits, "job/star_off", Place.Around(24 + i * 48, 22), 0.8f))];
        (card.JobLimits.IconOn, card.JobLimits.IconOff) = (kit.Sprites["job/star_on"], kit.Sprites["job/star_off"]);
        card.Object.Active = false;

        var dots = kit.Make<RowLayout>(jobs, "dots", Place.Bottom(2).Sized(200, 14));
        (dots.Spacing, dots.Alignment) = (8, TextAlignment.MiddleCentre);
        app.JobDotImage = kit.Picture(dots, "ui/medal_ground", Place.Middle(), 0.36f);
        app.JobDotImage.Object.Active = false;
        app.LeftArrowObject = Arrow("back", Place.Left(4), true);
        app.RightArrowObject = Arrow("next", Place.Right(4), false);
        return jobs;

        SceneObject Arrow(string sign, Place place, bool isLeft)
        {
            var arrow = kit.RoundButton(jobs, sign, place, kind: ButtonKind.Extra);
            arrow.OnClick.Bind(app.OnTouchJobArrow, isLeft);
            return arrow.Object;
        }
    }

    static void AddFoot(Kit kit, PanelSmartPhoneNewAbility app)
    {
        app.Footer = kit.Sheet(app, "ui/menu", Place.Foot(FootHeight));
        app.ButtonRootLayout = kit.Make<RowLayout>(app.Footer, "tabs", Place.Fill(8, 12, 8));
        app.ButtonRootLayout.Alignment = TextAlignment.LowerCentre;
        // ToArray builds the buttons here, once. Select alone would run its callback anew for each
        // of the lists taken from it below, and make the buttons again each time.
        var tabs = Tabs.Select((tab, i) =>
        {
            var button = kit.Make<YarvButton>(app.ButtonRootLayout, tab.Name, Place.Middle(), 164, FootHeight - 12);
            button.ResouceSoundName = Buttons.Click;
            button.OnClick.Bind(app.TabButtonClick, (AbilityListViewType)i);
            var off = kit.Box(button, "off", Place.Fill());
            kit.Icon(off, tab.Icon, Place.Top(14), 46);
            kit.Text(off, tab.Name, Lettering.Note with { Colour = Palette.White, Size = 20 }, Place.Bottom(10).Sized(150, 24));
            var on = kit.Box(button, "on", Place.Fill());
            // The negative margins let the chosen tab's card rise 16 above the button and sink 10
            // below it.
            kit.Picture(on, "ui/menu_card", Place.Fill(0, -16, 0, -10));
            kit.Icon(on, tab.Icon, Place.Top(0), 54);
            kit.Text(on, tab.Name, Lettering.Note with { Colour = Palette.Ink, Size = 22 }, Place.Bottom(14).Sized(150, 26));
            return (Button: button, On: on.Object, Off: off.Object, Badge: kit.Number(button, Place.TopRight(24, -6)));
        }).ToArray();
        // The three lists run in the order of Tabs, so one position finds a tab's on, off and
        // badge.
        app.TabOnButtons = [.. tabs.Select(static tab => tab.On)];
        app.TabOffButtons = [.. tabs.Select(static tab => tab.Off)];
        app.TabBadges = [.. tabs.Select(static tab => tab.Badge)];
        app.JobButton = tabs[^1].Button.Object;
    }

    static void AddPresentation(Kit kit, PanelSmartPhoneNewAbility app)
    {
        app.InformationBar = kit.Box(app, "what to do", Place.Foot(92)).Add<AlphaGroup>();
        app.InformationBar.Interactable = false;
        app.InformationText = kit.Tape(app.InformationBar, "", Place.Middle(-60).Centred().Sized(400, 56), "coral_long");
        app.SkipButton = kit.SmallButton(app, "スキップ", Place.BottomRight(16, 22).Sized(128, 56), app.OnTouchSkipButton, ButtonKind.Cancel);

        // The veil covers the whole panel and carries the card, so switching SkipDialog on or off
        // takes both.
        var dialog = kit.Make<Image>(app, "skipped", Place.Fill());
        dialog.Colour = Palette.Ink.ToColor().Faded(0.5f);
        var card = kit.Sheet(dialog, "ui/dialog", Place.Middle().Sized(496, 560));
        kit.Tape(card, "取得スキル一覧", Place.Around(160, 4), "violet_long");
        app.SkipScrollRect = kit.Column(card, Place.Fill(28, 52, 18, 122));
        app.AbilityText = kit.Paragraph(app.SkipScrollRect.Content!, "", Lettering.Body, Place.Strip(0, 30));
        // The text sets its own height, so a long list of abilities makes the content taller and
        // can be scrolled.
        app.AbilityText.Add<SizeFitter>().Height = FitKind.Preferred;
        kit.Button(card, "とじる", Place.Bottom(26).Sized(220, 74), app.OnCloseSkipDialog, ButtonKind.Main);
        app.SkipDialog = dialog.Object;
    }

    /// <summary>An ability in the list, with all that it shows once.</summary>
    static class AbilityRow
    {
        const float Icon = 68;

        public static AbilityListButton Build(Kit kit, PanelSmartPhoneNewAbility app, Vector2 cell)
        {
            var row = kit.Make<AbilityListButton>(app, "ability", Place.At(0, 0).Centred(), cell.X, cell.Y);      // its middle decides where the strip opens
            var button = row.Add<YarvButton>();
            button.ResouceSoundName = Buttons.Click;
            button.OnClick.Bind(row.OnClick);
            var frame = button.TargetTransform = kit.Box(row, "frame", Place.Top(4), 92, 92);
            // Made first, to lie behind the frames and the icon. AddNews hands it to the row as
            // GetEffectImage, which is why it is passed on.
            var shine = kit.Picture(frame, "effect/glow", Place.Middle(), 2.4f);
            shine.Colour = Palette.Yuzu.ToColor();
            row.IconFrameNormal = kit.Picture(frame, "ui/item_plain", Place.Fill());
            row.IconFrameSpecial = kit.Picture(frame, "ui/item_light", Place.Fill());
            row.AbilityIcon = kit.LoadedPicture<LoadAsyncImage>(frame, Place.Middle().Sized(Icon, Icon));
            (row.LockSpriteNormal, row.LockSpriteSpecial) = (kit.Sprites["icon/bulb"], kit.Sprites["icon/star"]);
            row.UnavailableObject = kit.Icon(frame, "lock", Place.BottomRight(2, 2), 34).Object;
            row.EquipImage = kit.Picture(frame, "ui/mark_got", Place.At(8, 8).Centred(), 0.6f).Object;
            row.AbilityName = kit.Text(row, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(100, 24));
            // This and the next text share the line below the name, from 121 to 149 of the cell's
            // 152, so they would overlap if both were shown.
            row.LevelText = kit.Text(row, "", Lettering.Note with { Colour = Palette.Violet.Shade }, Place.Strip(123, 24));
            row.NextLevelText = kit.Text(row, "", Lettering.Body with { Colour = Palette.Coral.Shade }, Place.Strip(121, 28));
            AddNews(kit, row, frame, shine);
            row.Object.Active = false;
            return row;
        }

        static void AddNews(Kit kit, AbilityListButton row, Component frame, Image shine)
        {
            row.GetEffectIgnoreImage = kit.Picture(frame, "ui/item_empty", Place.Fill());
            row.GetEffectImage = shine.Object;
            // The mark sits in a box of its own, so its picture can be moved or scaled by its
            // Transform while the box holds the corner.
            row.BikkuriImage = kit.Picture(kit.Box(frame, "mark", Place.TopRight(4, 0)), "emotion/surprise", Place.Middle(), 0.9f).Transform;
            row.LightEffect = kit.Picture(frame, "effect/glow", Place.Middle(), 2.6f);
            row.NewImage = kit.Picture(frame, "ui/new", Place.At(12, 6).Centred(), 0.6f).Object;
            // Set to go off once, with 12 glints, instead of running on.
            row.BreakEffect = kit.Glints(frame, 0.3f, 0);
            (row.BreakEffect.Loops, row.BreakEffect.Bursts, row.BreakEffect.LaunchSpeed) = (false, [new ParticleBurst { Count = 12 }], new(1, 3));
            row.StatusUp = AbilityScreen.Effect(kit, row);
            // Lays the strip out for a width of 256: the label gets what is left after 50 at the
            // left and 86 at the right, 120, and may shrink from 22 down to Lettering.Smallest to
            // fit. The value takes 72 and a margin of 12 within those 86.
            Place.Left(0).Sized(256, Details.RowHeight).Apply(row.StatusUp.Object.MakeRect(), default);
            Place.Fill(50, 0, 86).Apply(row.StatusUp.Label.RectTransform, default);
            (row.StatusUp.Label.Fits, row.StatusUp.Label.SmallestSize, row.StatusUp.Label.LargestSize) = (true, Lettering.Smallest, 22);
            Place.Right(12).Sized(72, 30).Apply(row.StatusUp.UpValue.RectTransform, default);
            // At 256 the strip is wider than the cell of 122 and runs over the next ones, which
            // could cover it if it kept the row's order.
            row.StatusUp.Above(StripOrder);
        }
    }
}

/*
 * Builds three screens that stack on each other: Choice with a row of job cards, Detail about one
 * job, and LimitBreak for raising it. Each makes its panel, lays out the parts and hands them to
 * the panel's fields, with texts left empty where the content depends on the job. Card builds the
 * one card that Choice keeps as a template, Change builds a before-and-after value for Detail, and
 * Stars is shared by Detail and LimitBreak. Pictures named "job/..." are those drawn by
 * JobPictures.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Choosing a job, reading about it, and raising it.</summary>
static class JobScreens
{
    /// <summary>
    /// The whole card, not the picture in it: the picture's 278 and a margin of 16 on either side
    /// make 310. Inside this class the plain name means this one, and the picture's size needs
    /// JobPictures in front.
    /// </summary>
    const float CardWidth = 310;
    const float CardHeight = 680;
    /// <summary>
    /// Detail opens over the choice, and LimitBreak adds one more to open over Detail.
    /// </summary>
    const int PageDepth = PanelDepths.Window + 1;

    static readonly Lettering Chalk = new(24, 0.067f, Palette.White) { Outline = Palette.White.Fade(0.4f), OutlineWidth = 1.6f };
    static readonly Lettering Caption = Lettering.Second with { Colour = Palette.Rgb(0xC9C0E6) };
    /// <summary>
    /// The order decides the index of a ribbon in JobTypeMarks, and the ribbon names must be among
    /// the colours that JobPictures draws.
    /// </summary>
    static readonly (string Name, string Ribbon)[] Kinds = [("基本", "teal"), ("特別", "coral"), ("上級", "violet")];
    /// <summary>
    /// StatusViews follow this order, so whoever fills them by index relies on it.
    /// </summary>
    static readonly string[] Values = ["HP", "SP", "こうげき", "まもり"];

    static CharacterWeaponTypeIconCollection Weapons(Kit kit) => new() { Name = "WeaponType", Sprites = kit.All("ui/type_", WeaponCutouts.Types) };

    public static PanelChangeJob Choice(Kit kit)
    {
        var panel = kit.Screen<PanelChangeJob>("PanelChangeJob");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Ground(panel);
        panel.Backdrop = kit.BlurredScreen(panel);
        kit.Shade(panel, 0.42f);
        kit.Tape(panel, "ジョブをえらぼう", Place.Around(288, 84), "yuzu_long");
        // The row is 40 higher than a card, which leaves room for what sticks out over a card's
        // edge.
        panel.ScrollRect = kit.PageRow<ScrollView>(panel, Place.Strip(130, CardHeight + 40), new(CardWidth, CardHeight), 24);
        // The padding is set on the grid that PageRow put on its content; without a grid there
        // this would fail.
        var grid = panel.ScrollRect.Content!.Get<GridLayout>()!;
        grid.PaddingLeft = grid.PaddingRight = 26;
        // The card is made inside the row it is a template for, so that copies can share its
        // parent and the grid's cell size.
        panel.JobContentTemplate = Card(kit, panel.ScrollRect.Content!).AsTemplate();
        kit.Button(panel, "とじる", Place.Around(288, 913).Sized(240, 78), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    static JobContent Card(Kit kit, Component row)
    {
        // The place is only a start, as the grid arranges what lies in the row.
        var card = kit.Make<JobContent>(row, "job", Place.At(0, 0), CardWidth, CardHeight);
        var button = card.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        button.OnClick.Bind(card.OnClick);
        var face = button.TargetTransform = kit.Box(card, "face", Place.Fill());
        card.FrameLine = kit.Picture(face, "job/line", Place.Fill());
        // Set in by 6 on all sides, so that a rim of the frame line beneath stays visible. Line
        // and paper are separate and white so that each can be coloured by itself.
        card.FrameBg = kit.Picture(face, "job/paper", Place.Fill(6, 6, 6, 6));
        var window = kit.Box(face, "window", Place.At(16, 16, JobPictures.CardWidth, JobPictures.CardHeight));
        card.CharaImage = kit.Make<RawImage>(window, "pupil", Place.Fill());
        card.CharaImage.HitTest = false;
        kit.Picture(window, "job/window", Place.Fill());
        // The three ribbons lie on the same spot, x from 194 to 278, so only one is meant to be
        // seen at a time. The objects are kept, and each takes its words along when switched.
        card.JobTypeMarks = [.. Kinds.Select(kind =>
        {
            var ribbon = kit.Picture(face, $"job/ribbon_{kind.Ribbon}", Place.At(CardWidth - 116, 8));
            kit.Text(ribbon, kind.Name, Lettering.Note with { Size = 20, Colour = Palette.White }, Place.Fill(6, 4, 6, 14));
            return ribbon.Object;
        })];
        card.NameText = kit.Text(face, "", Lettering.Heading with { Size = 32 }, Place.At(20, 566, CardWidth - 40, 40));
        var weapons = kit.Make<RowLayout>(face, "weapons", Place.At(20, 612, CardWidth - 40, 46));
        (weapons.Spacing, weapons.Alignment) = (10, TextAlignment.MiddleCentre);
        // Two icons are made for each card, both with a sword until the right sprites are set; the
        // row centres them.
        card.WeaponTypeIcons = [.. Enumerable.Range(0, 2).Select(_ => kit.Picture(weapons, "ui/type_sword", Place.Middle(), 1.4f))];
        card.WeaponTypeIconCollection = Weapons(kit);
        // What is kept is the parent of what Tape returns, so that hiding it removes the tape
        // together with its words.
        card.EquippedIcon = kit.Tape(face, "いまのジョブ", Place.Around(CardWidth / 2, CardHeight - 142), "coral_short").Transform.Parent!.Object;
        card.NewImage = kit.New(face, Place.Around(34, 16), 1);
        return card;
    }

    public static PanelJobDetail Detail(Kit kit)
    {
        // The lower half is measured from the picture's end at 460: description at 474, values
        // from 562 to 708, and level from 730 to 818. The buttons start at 964 - 24 - 74 = 866.
        const float width = 528, height = 964, picture = JobPictures.PageHeight;
        var panel = kit.Screen<PanelJobDetail>("PanelJobDetail");
        panel.Depth = PageDepth;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(width, height));
        var card = kit.Sheet(panel.DialogRoot, "ui/dialog", Place.Fill());
        kit.Picture(card, "job/page", Place.At(0, 0));
        // Stops 3 short of the page's height, so that the figure doesn't cover the ink line at the
        // foot of "job/page".
        panel.CharaImage = kit.LoadedPicture<LoadAsyncImage>(card, Place.At(0, 0, width, picture - 3));
        var title = Lettering.ScreenTitle with { Size = 40 };
        panel.JobNameText = kit.Text(card, "", title, Place.At(26, 18, 300, 48), TextAlignment.MiddleLeft);
        panel.WeaponIcons = [.. Enumerable.Range(0, 2).Select(i => kit.Picture(card, "ui/type_sword", Place.Around(46 + i * 50, 100), 1.4f))];
        panel.CharacterWeaponTypeIconCollection = Weapons(kit);
        panel.DescText = kit.Paragraph(card, "", Lettering.Body, Place.Strip(picture + 14, 74, 26, 26), TextAlignment.MiddleLeft);

        var status = kit.Card(card, Place.Strip(picture + 102, 146, 20, 20), "ui/card_board");
        kit.Picture(status, "ui/slate", Place.Fill(5, 5, 5, 10));
        // The slate and the stars' well are also kept as roots, so that either block can be shown
        // or hidden as a whole.
        panel.StatusRoot = status.Object;
        // Two columns and two lines: index 3 lands at x = 12 + 234 = 246 and y = 26 + 50 = 76.
        // Views are 56 high but only 50 apart; the texts in them end at 46, so the lines don't run
        // into each other.
        panel.StatusViews = [.. Values.Select((name, i) => Change(kit, status, name, Place.At(12 + i % 2 * 234, 26 + i / 2 * 50, 228, 56)))];
        kit.Text(status, "装備を のぞいた 力", Caption with { Size = 18 }, Place.Strip(12, 24));

        var level = kit.Sheet(card, "ui/well", Place.Strip(picture + 270, 88, 20, 20));
        panel.LimitBreakRoot = level.Object;
        panel.LimitBreakStars = Stars(kit, level, Place.At(16, 18, 220, 52), 8);
        panel.LimitBreakButton = kit.Button(level, "", Place.Right(12).Sized(216, 66), panel.OnClickLimitBreak);

        kit.Button(card, "とじる", Place.BottomLeft(20, 24).Sized(186, 74), panel.OnClickClose, ButtonKind.Cancel);
        panel.ChangeJobButton = kit.Button(card, "転職する", Place.BottomRight(20, 24).Sized(286, 74), panel.OnClickChange, ButtonKind.Main);
        return panel;
    }

    /// <summary>
    /// One value as name, old number, arrow and new number. The old one ends at 142 and the new one
    /// starts at 166, both aligned right, with the arrow centred at 156 between them.
    /// </summary>
    static JobStatusView Change(Kit kit, Component slate, string name, Place place)
    {
        var view = kit.Make<JobStatusView>(slate, name, place);
        kit.Text(view, name, Caption, Place.At(4, 14, 84, 28), TextAlignment.MiddleLeft);
        view.BeforeText = kit.Text(view, "", Chalk, Place.At(84, 12, 58, 32), TextAlignment.MiddleRight);
        kit.Sign(view, "next", Place.Around(156, 28), 18, Palette.Yuzu);
        view.AfterText = kit.Text(view, "", Chalk with { Size = 28 }, Place.At(166, 10, 58, 36), TextAlignment.MiddleRight);
        return view;
    }

    /// <summary>
    /// Makes four stars, all unlit, and hands over both sprites so that a level is shown by
    /// swapping them. Only the spacing differs between callers: 8 beside the button in Detail, 40
    /// across the wider sheet in LimitBreak.
    /// </summary>
    static JobLevelStars Stars(Kit kit, Component parent, Place place, float spacing)
    {
        var row = kit.Make<RowLayout>(parent, "levels", place);
        (row.Spacing, row.Alignment) = (spacing, TextAlignment.MiddleCentre);
        var stars = row.Add<JobLevelStars>();
        stars.IconImages = [.. Enumerable.Range(0, 4).Select(_ => kit.Picture(row, "job/star_off", Place.Middle()))];
        (stars.IconOn, stars.IconOff) = (kit.Sprites["job/star_on"], kit.Sprites["job/star_off"]);
        return stars;
    }

    public static PanelJobLimitBreak LimitBreak(Kit kit)
    {
        const float width = 500, height = 640;
        var panel = kit.Screen<PanelJobLimitBreak>("PanelJobLimitBreak");
        panel.Depth = PageDepth + 1;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(width, height));
        var card = kit.Sheet(panel.DialogRoot, "ui/dialog", Place.Fill());
        panel.Title = kit.Tape(card, "", Place.Top(2).Centred(), "violet");
        panel.Desc = kit.Text(card, "", Lettering.Body with { Size = 22 }, Place.Strip(54, 36, 20, 20));

        // Stars and count sit in this well, which ends at 280; the price begins 18 below it and
        // ends at 494, clear of the buttons that start at 536.
        var levels = kit.Sheet(card, "ui/well", Place.Strip(104, 176, 24, 24));
        panel.Stars = Stars(kit, levels, Place.Strip(32, 70), 40);
        panel.CountText = kit.Text(levels, "", Lettering.Price with { Colour = Palette.Violet.Shade }, Place.Strip(122, 36));

        var price = kit.Sheet(card, "ui/well", Place.Strip(298, 196, 24, 24));
        var frame = kit.Picture(price, "ui/item_plain", Place.Around(80, 98), 1.26f);
        // The picture is placed inside the frame, and so follows the frame's place and its scale
        // of 1.26.
        panel.MaterialImage = kit.LoadedPicture<LoadAsyncImage>(frame, Place.Middle().Sized(84, 84));
        panel.MaterialName = kit.Text(price, "", Lettering.Body with { Size = 26 }, Place.At(162, 16, 270, 36), TextAlignment.MiddleLeft);
        kit.Picture(price, "ui/rule", Place.At(162, 62, 270, 2));
        panel.NeedMatItemNumText = Amount("使う数", 76);
        panel.MatItemNumText = Amount("もっている数", 128);

        kit.Button(card, "やめる", Place.BottomLeft(24, 28).Sized(206, 76), panel.OnClickClose, ButtonKind.Cancel);
        panel.LimitBreakButton = kit.Button(card, "", Place.BottomRight(24, 28).Sized(230, 76), panel.OnClickLimitBreak, ButtonKind.Main);
        return panel;

        // Writes the fixed caption and returns only the empty number beside it, since the number
        // is what the panel changes. The caption takes 162 to 302 and the number the next 130.
        Label Amount(string name, float y)
        {
            kit.Text(price, name, Lettering.Second, Place.At(162, y, 140, 40), TextAlignment.MiddleLeft);
            return kit.Text(price, "", Lettering.Heading, Place.At(302, y, 130, 40), TextAlignment.MiddleRight);
        }
    }
}

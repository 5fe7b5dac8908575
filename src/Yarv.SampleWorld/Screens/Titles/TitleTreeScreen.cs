/*
 * Builds the phone's page of honorary titles and, for use elsewhere, the row of a single mission.
 * The page has a column for each entry of Stats, with totals at the top and a recycling list of
 * rows below. A tap on an item goes to the app together with that item; the shade and the balloon
 * are there to show its details. Texts and amounts are left empty or at a start value for the
 * components that hold them.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's tree of honorary titles.</summary>
public static class TitleTreeScreen
{
    const float CellWidth = 116, RowHeight = 184, PlateHeight = 144;
    const float ListTop = 168, HintHeight = 84;

    /// <summary>
    /// The order is that of the columns: totals and row items both run through this array, so the
    /// same index means the same stat in ParamTexts and in Items.
    /// </summary>
    static readonly (string Name, Tone Tone)[] Stats = [("HP", Palette.Leaf), ("SP", Palette.Sky), ("攻撃", Palette.Coral), ("防御", Palette.Violet)];

    public static PanelSmartPhoneHonoraryTitle Build(Kit kit)
    {
        var (app, screen) = kit.NearApp<PanelSmartPhoneHonoraryTitle>("称号", "title");
        app.HonoraryTitleCount = kit.Text(screen, "", Lettering.Price, Place.TopRight(18, 18).Sized(140, 34), TextAlignment.MiddleRight);
        app.ParamTexts = [.. Stats.Select((stat, column) =>
        {
            var well = kit.Picture(screen, "ui/well", Place.At(X(column), 74, CellWidth, 80));
            kit.Text(well, stat.Name, Lettering.Second with { Colour = stat.Tone.Shade }, Place.Strip(8, 26));
            return kit.Text(well, "-", Lettering.Price, Place.Strip(38, 34));
        })];

        kit.Text(screen, "称号は、持っているだけで 力になります。\n名のる時は、「プロフ」で えらびましょう。", Lettering.Second, Place.Foot(HintHeight));
        // The list lies between the totals and the hint. The callback builds one blank row, which
        // the list can reuse for other titles.
        app.RecyclingList = kit.Rows(screen, Place.Fill(top: ListTop, bottom: HintHeight), list => Row(kit, app, list), 0);
        app.RecyclingList.Padding = 12;
        // Made after the list and before the balloon, so that it darkens the list but not the
        // balloon. A tap on it closes the details.
        app.BlackPlane = kit.Make<AlphaGroup>(screen, "shade", Place.Fill());
        var shade = EventScreens.Tappable(kit, app.BlackPlane, "dark", Place.Fill(), app.OnClickCloseInfo);
        shade.Get<Image>()!.Colour = Palette.Ink.ToColor();
        app.DescriptionBalloon = Balloon(kit, screen);
        return app;
    }

    /// <summary>A mission by itself.</summary>
    public static HonoraryTitleMissionUI Mission(Kit kit, Component parent, Place place)
    {
        // Keeps the caller's position but replaces its size, as the parts inside are measured for
        // 500 by 92.
        var row = kit.Make<HonoraryTitleMissionUI>(parent, "mission", place.Sized(500, 92));
        row.Bg = kit.Picture(row, "ui/card_white", Place.Fill());
        row.Bgs = [kit.Sprites["ui/card_white"], kit.Sprites["ui/card"]];
        row.MissionName = kit.Text(row, "", Lettering.Body, Place.At(22, 12, 340, 34), TextAlignment.MiddleLeft);
        row.CountText = kit.Text(row, "", Lettering.Price, Place.TopRight(22, 12).Sized(120, 34), TextAlignment.MiddleRight);
        row.IsClearUI = kit.Picture(row, "icon/trophy_sticker", Place.TopRight(62, 42).Centred(), 0.6f).Object;
        // The right margin of 108 leaves the gauge 370 wide and keeps it clear of the trophy.
        row.Gauge = Gauge(kit, row, Place.Strip(54, 16, 22, 108));
        return row;
    }

    /// <summary>
    /// Columns start at 14, 138, 262 and 386, with gaps of 8; the last ends at 502.
    /// </summary>
    static float X(int column) => 14 + column * (CellWidth + 8);

    static HonoraryTitleNode Row(Kit kit, PanelSmartPhoneHonoraryTitle app, Component list)
    {
        var row = kit.Make<HonoraryTitleNode>(list, "row", Place.Strip(0, RowHeight));
        row.Items = [.. Stats.Select((stat, column) =>
        {
            var button = kit.Make<YarvButton>(row, stat.Name, Place.At(X(column), 0, CellWidth, RowHeight));
            // Sits on the button's own object and is passed along with the click, so the app
            // learns which title was tapped.
            var item = button.Add<HonoraryTitleListItem>();
            button.OnClick.Bind(app.OnClickInfo, item);
            button.ResouceSoundName = Buttons.Click;
            item.ColumnColor = stat.Tone.Base.ToColor();
            (item.Line, item.FillLine) = (Line(button), Line(button));
            (item.FillLine.Colour, item.FillLine.Fill, item.FillLine.FillReversed) = (item.ColumnColor, FillKind.Vertical, true);
            // Made after the lines, so that it covers their upper ends. It also takes the taps for
            // the whole item.
            item.BgPlate = kit.Picture(button, "ui/card_white", Place.Strip(0, PlateHeight));
            item.BgPlate.HitTest = true;
            item.BackImages = [kit.Sprites["ui/well"], kit.Sprites["ui/card"], kit.Sprites["ui/card_white"]];
            (item.IconBase, item.Icon) = (Sign(button), Sign(button));
            (item.Icon.Fill, item.Icon.FillAmount) = (FillKind.Vertical, 0);
            item.NameText = kit.Text(button, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(64, 46, 3, 3));
            item.ParamText = kit.Text(button, "", Lettering.Second, Place.Strip(110, 24));
            return item;
        })];
        return row;

        // Reaches from 138 to 190 in a row of 184: 6 are hidden under its own plate and 6 run into
        // the next row, so the branches join without a gap.
        Image Line(Component button) => kit.Make<Image>(button, "line", Place.Top(PlateHeight - 6).Sized(12, RowHeight - PlateHeight + 12));

        Image Sign(Component button)
        {
            var sign = kit.Make<Image>(button, "sign", Place.Top(10).Sized(52, 52));
            // Lets taps through to the plate behind it.
            sign.HitTest = false;
            return sign;
        }
    }

    static HonoraryTitleDescription Balloon(Kit kit, Component screen)
    {
        var balloon = kit.Make<HonoraryTitleDescription>(screen, "balloon", Place.Middle().Sized(500, 130));
        // The pivot is the middle of the lower edge, so a position given to the balloon says where
        // it stands, with its tip below.
        balloon.Object.Rect!.Pivot = new(0.5f, 0);
        balloon.MyCanvasGroup = balloon.Add<AlphaGroup>();
        balloon.ThornTransform = kit.Picture(balloon, "ui/balloon_tip", Place.Bottom(-34)).RectTransform;
        var paper = kit.Picture(balloon, "ui/balloon", Place.Fill());
        balloon.Message = kit.Text(paper, "", Lettering.Body, Place.Strip(16, 36, 20, 20));
        balloon.ProgressFillGauge = Gauge(kit, paper, Place.Strip(60, 16, 40, 40));
        balloon.ProgressMessage = kit.Text(paper, "", Lettering.Second, Place.Strip(84, 30, 20, 20));
        return balloon;
    }

    static Image Gauge(Kit kit, Component parent, Place place)
    {
        // The bar lies 3 inside the well on every side, so a well 16 high holds a bar of 10. The
        // bar is returned, not the well, because callers set its fill.
        var fill = kit.Make<Image>(kit.Picture(parent, "ui/well", place), "progress", Place.Fill(3, 3, 3, 3));
        (fill.Colour, fill.Fill) = (Palette.Teal.ToColor(), FillKind.Horizontal);
        return fill;
    }
}

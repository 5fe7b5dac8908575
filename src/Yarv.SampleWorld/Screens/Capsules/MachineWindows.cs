using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Windows around the capsule machines.</summary>
static class MachineWindows
{
    const int Depth = MachineScreen.Depth + 1;

    static readonly string[] Ranks = ["c", "b", "a", "s", "event"];

    /// <summary>A question at the lower edge of the machines' screen.</summary>
    public static DevelopingMachineBuyWindow Question(Kit kit, Component panel, string title, string yes)
    {
        var window = kit.Make<DevelopingMachineBuyWindow>(panel, "help", Place.Fill());
        window.Background = kit.Shade(window, 0);
        var front = kit.Box(window, "front", Place.Fill());
        front.Above(2);
        window.Window = kit.Card(front, Place.Bottom(190).Centred().Sized(508, 306));
        var card = window.Window;
        kit.Tape(card, title, Place.Around(128, 4), "teal_short");
        window.Desc = kit.Paragraph(card, "", Lettering.Body with { Size = 26 }, Place.Fill(28, 34, 28, 142), TextAlignment.MiddleLeft);
        window.TicketComment = kit.Text(card, "", Lettering.Second, Place.BottomLeft(28, 106).Sized(310, 28), TextAlignment.MiddleLeft);
        window.RentalCountText = Pill("machine", 140);
        window.StarPointTotalText = Pill("star", 30);
        var answers = kit.Box(card, "answers", Place.Bottom(24).Sized(460, 72)).Add<RowLayout>();
        (answers.Spacing, answers.Alignment) = (24, TextAlignment.MiddleCentre);
        window.NoButton = kit.Button(answers, "いいえ", Place.Middle().Sized(218, 72), window.OnClickNo, ButtonKind.Cancel);
        kit.Button(answers, yes, Place.Middle().Sized(218, 72), window.OnClickYes, ButtonKind.Main);
        return window;

        Label Pill(string icon, float right)
        {
            var pill = kit.Picture(card, "ui/money", Place.TopRight(right, -16).Sized(100, 36));
            kit.Icon(pill, icon, Place.Left(18).Centred(), 36);
            return kit.Text(pill, "", Lettering.Count, Place.Fill(38, 0, 14), TextAlignment.MiddleRight);
        }
    }

    /// <summary>Flies in from the left over the machines.</summary>
    public static DevelopingTicketPoint PointReport(Kit kit, Component panel)
    {
        var report = kit.Make<DevelopingTicketPoint>(panel, "points", Place.Fill());
        report.Add<AlphaGroup>();
        report.Root = kit.Box(report, "root", Place.Fill());
        var card = kit.Card(report.Root, Place.Around(288, 420).Sized(500, 230));
        kit.Tape(card, "じかんぎれ カプセル", Place.Around(170, 4), "violet");
        var places = Ranks.Select((rank, i) => kit.Box(card, rank, Place.Around(70 + i * 90, 74).Sized(10, 10))).ToArray();
        report.CapsuleImages = [.. places.Select((place, i) => kit.Icon(place, i switch { 1 => "capsule_blue", < 3 => "capsule_red", _ => "capsule_star" }, Place.Middle().Centred(), 52))];
        report.CapsuleCountTexts = [.. places.Select(place => kit.Text(place, "", Lettering.Count, Place.Middle(14, 28).Sized(90, 28)))];
        report.ArrowImage = kit.Sign(card, "down", Place.Around(250, 130), 30, Palette.Ink);

        var trough = kit.Picture(card, "ui/gauge", Place.Foot(30).Moved(0, -34).Sized(-120, 30));
        report.GaugeImage = kit.Fill(trough, "ui/gauge_yuzu");
        report.GaugeMaxImage = kit.Fill(trough, "ui/gauge_yuzu");
        report.GaugeText = kit.Text(trough, "", Lettering.Gauge, Place.Fill());
        report.CurrentGaugeImage = kit.Picture(trough, "effect/glow", Place.Left(0).Centred(), 0.9f);
        report.GaugeLight = kit.Picture(card, "effect/glow", Place.Bottom(40).Centred(), 3);
        report.GetLogo = kit.Picture(card, "icon/mark_done", Place.Middle().Centred(), 0.8f);
        report.TicketAndLight = kit.Icon(card, "capsule_ticket", Place.Middle().Centred(), 74);
        report.TicketTarget = kit.Box(card, "tickets", Place.Middle(160, -320));
        return report;
    }

    public static PanelDevelopingStarCapsule Stars(Kit kit)
    {
        var (panel, card) = Window<PanelDevelopingStarCapsule>(kit, "PanelDevelopingStarCapsule", "ほしカプセル", 560);
        kit.Icon(card, "capsule_star", Place.Top(96).Centred(), 110);
        panel.DescriptionText = kit.Paragraph(card, "", Lettering.Body, Place.Strip(160, 148, 26, 26), TextAlignment.MiddleCentre);
        panel.DescriptionTextMini = kit.Text(card, "", Lettering.Second, Place.Strip(314, 30, 20, 20));
        var well = kit.Sheet(card, "ui/well", Place.Strip(352, 76, 26, 26));
        kit.Text(well, "スターの期限", Lettering.Second, Place.Left(16).Sized(140, 30), TextAlignment.MiddleLeft);
        panel.ExpireAtText = kit.Text(well, "", Lettering.Heading, Place.Fill(150, 0, 16), TextAlignment.MiddleRight);
        panel.ResetDescriptionText = kit.Text(card, "", Lettering.Note, Place.Strip(434, 26, 10, 10));
        return panel;
    }

    public static PanelDevelopingTicketPointTips Points(Kit kit)
    {
        var (panel, card) = Window<PanelDevelopingTicketPointTips>(kit, "PanelDevelopingTicketPointTips", "ポイント", 360);
        panel.Depth = Depth + 1;
        panel.Description = kit.Paragraph(card, "", Lettering.Body, Place.Fill(30, 44, 30, 108), TextAlignment.MiddleCentre);
        return panel;
    }

    public static PanelDevelopingTicket Tickets(Kit kit)
    {
        var panel = kit.Screen<PanelDevelopingTicket>("PanelDevelopingTicket");
        panel.Depth = Depth;
        kit.Ground(panel);
        kit.Header(panel, "カプセルチケット", "capsule_ticket");
        var card = kit.Card(panel, Place.Strip(104, 134, 18, 18));
        kit.Icon(card, "capsule_ticket", Place.Around(56, 66), 78);
        panel.TicketCountText = kit.Text(card, "0", Lettering.Heading with { Size = 44 }, Place.At(104, 38, 90, 54), TextAlignment.MiddleLeft);
        kit.Text(card, "つぎのチケットまで", Lettering.Second, Place.At(206, 20, 240, 28), TextAlignment.MiddleLeft);
        var trough = kit.Picture(card, "ui/gauge", Place.At(206, 56, 250, 30));
        panel.Gauge = kit.Fill(trough, "ui/gauge_yuzu");
        panel.GaugeText = kit.Text(trough, "", Lettering.Gauge, Place.Fill());
        panel.ReactivateAtText = kit.Text(trough, "", Lettering.Gauge, Place.Fill());
        kit.RoundButton(card, "help", Place.Right(14), panel.OnClickTicketPoint, ButtonKind.Extra);

        panel.LimitedScroll = kit.Rows(panel, Place.Fill(20, 256, 8, 116), list => kit.TicketRow<DevelopingTicketItem>(list, "capsule_ticket"), 12);
        panel.NoTicketText = kit.Text(panel, "", Lettering.Body, Place.Strip(430, 40));
        kit.Button(panel, "もどる", Place.Bottom(24).Sized(240, 72), panel.OnClickBack, ButtonKind.Cancel);
        return panel;
    }

    public static PanelDevelopingGetStarCapsule Celebration(Kit kit)
    {
        var panel = kit.Screen<PanelDevelopingGetStarCapsule>("PanelDevelopingGetStarCapsule");
        panel.Depth = Depth;
        kit.Shade(panel, 0.7f);
        kit.Make<YarvButton>(panel, "anywhere", Place.Fill()).OnClick.Bind(panel.OnClickScreen);
        panel.RootTransform = kit.Box(panel, "root", Place.Fill());
        var strip = kit.Make<Image>(panel.RootTransform, "strip", Place.Strip(300, 360));
        (strip.Colour, strip.HitTest) = (Palette.Board.ToColor(), false);
        foreach (var y in new[] { 300f, 657f })
            kit.Picture(panel.RootTransform, "ui/ink_line", Place.Strip(y, 3));
        kit.Picture(panel.RootTransform, "machine/rays", Place.Around(288, 470), 3).Add<ClipPlayer>().Clips =
            [new Clip("round", 14, loops: true).Animate<Transform>("", nameof(Transform.LocalRotation), null, null, new Curve(new(0, 0, 25.7f, 25.7f), new(14, 360, 25.7f, 25.7f)))];
        panel.TitleImage = kit.Picture(panel.RootTransform, "ui/tape_yuzu_wide", Place.Around(288, 330));
        kit.Text(panel.TitleImage, "ほしカプセル！", Lettering.ScreenTitle, Place.Fill());
        panel.TitleColour = Color.White;
        panel.CapsuleImage = kit.Picture(panel.RootTransform, "theatre/ball_star", Place.Around(288, 470), 0.66f);
        panel.CapsuleAdditiveImage = kit.Picture(panel.RootTransform, "theatre/ball_star", Place.Around(288, 470), 0.66f);
        var text = kit.Balloon(panel.RootTransform, "", Place.Around(288, 600).Sized(430, 74), 200);
        (panel.DescriptionText, panel.BalloonTransform) = (text, (RectTransform)text.Transform.Parent!);
        return panel;
    }

    static (T Panel, RectTransform Card) Window<T>(Kit kit, string name, string title, float height) where T : FoldedWindow, new()
    {
        var panel = kit.Screen<T>(name);
        panel.Depth = Depth;
        kit.Shade(panel, 0.6f);
        panel.RootTransform = kit.Card(panel, Place.Middle().Sized(500, height));
        kit.Tape(panel.RootTransform, title, Place.Around(140, 4), "yuzu");
        kit.Button(panel.RootTransform, "とじる", Place.Bottom(22).Sized(220, 70), panel.OnClickClose, ButtonKind.Cancel);
        return (panel, panel.RootTransform);
    }

    /// <summary>A ticket with what it is for, and how long it holds.</summary>
    public static T TicketRow<T>(this Kit kit, Component list, string icon) where T : TicketRow, new()
    {
        var row = kit.Make<T>(list, "ticket", Place.Strip(0, 112));
        row.Bg = kit.Picture(row, "ui/card_white", Place.Fill(4, 4, 4, 6));
        kit.Icon(row, icon, Place.Left(52).Centred(), 70);
        row.Memo = kit.Paragraph(row, "", Lettering.Body, Place.Strip(14, 50, 102, 150), TextAlignment.MiddleLeft);
        row.LimitText = kit.Text(row, "", Lettering.Note, Place.Strip(70, 26, 102, 150), TextAlignment.MiddleLeft);
        row.RemainRootText = kit.Text(row, "あと", Lettering.Second, Place.TopRight(96, 42).Sized(44, 30)).Object;
        row.RemainText = kit.Text(row, "", Lettering.Heading, Place.TopRight(18, 34).Sized(80, 40), TextAlignment.MiddleRight);
        row.RemainText.Markup = true;
        row.ExpiredText = kit.Text(row, "期限切れ", Lettering.Body with { Colour = Palette.Coral.Shade }, Place.TopRight(20, 40).Sized(110, 32)).Object;
        return row;
    }
}

/*
 * Builds the login bonus panel with two kinds of stamp card, one weekly and one for events, in the
 * same place under a host. Panel makes both cards, the tap area, the buttons and the page dots.
 * WeekCard and EventCard each start with Card for the host, paper and heading, then use AddDays
 * for the grid with its day template, and AddStamp at the end for the flying stamp. Windows, the
 * day and the dot are left inactive, as patterns for the panel to work with.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Stamp cards, one for each campaign, and the headmaster above them, who stamps the day.</summary>
public static class LoginBonusScreen
{
    /// <summary>
    /// Measured in the 576 by 1024 box of the cards. The dots are placed from the card's lower
    /// edge, at 372 + 530 + 7 = 909.
    /// </summary>
    const float CardTop = 372;
    const float CardHeight = 530;
    const int DaysInLine = 4;
    const float Gap = 13;

    public static PanelLoginBonus Panel(Kit kit)
    {
        var panel = kit.Screen<PanelLoginBonus>("PanelLoginBonus");
        panel.Depth = PanelDepths.Greeting;
        panel.RenderBackGround = kit.BlurredScreen(panel);
        kit.Shade(panel, 0.35f);
        panel.WindowRoot = kit.Box(panel, "cards", Place.Middle().Sized(576, 1024));
        panel.LoginBonusWindowBase = WeekCard(kit, panel.WindowRoot);
        panel.EventLoginBonusWindowBase = EventCard(kit, panel.WindowRoot);
        // Covers the whole panel and is made before the buttons, so that they lie over it and get
        // their own touches. A tap does the same as the next button, and the drag handler on the
        // same area takes swipes.
        panel.SwipeArea = EventScreens.Tappable(kit, panel, "tap", Place.Fill(), panel.OnClickNext).Add<PointerDragHandler>();

        panel.LeftButton = kit.RoundButton(panel, "back", Place.BottomLeft(48, 62).Centred(), panel.OnClickLeft, ButtonKind.Extra);
        panel.RightButton = kit.RoundButton(panel, "next", Place.BottomRight(48, 62).Centred(), panel.OnClickRight, ButtonKind.Extra);
        // This button and the next one share one place, so only one of them should be visible at a
        // time.
        panel.NextButton = kit.Button(panel, "つぎへ", Place.Bottom(22).Sized(260, 74), panel.OnClickNext, ButtonKind.Main);
        panel.CloseButton = kit.Button(panel, "とじる", Place.Bottom(22).Sized(260, 74), panel.OnClickClose, ButtonKind.Cancel);
        AddDots(kit, panel);
        return panel;
    }

    static void AddDots(Kit kit, PanelLoginBonus panel)
    {
        var row = kit.Make<RowLayout>(panel, "dots", Place.Top(CardTop + CardHeight + 7).Sized(200, 18));
        (row.Spacing, row.Alignment) = (10, TextAlignment.MiddleCentre);
        panel.PageDotRoot = row.RectTransform;
        panel.DotImageBase = kit.Picture(row, "ui/page_dot", Place.Middle());
        panel.DotImageBase.Object.Active = false;
        // Index 0 is the plain dot and index 1 the lit one.
        panel.DotSprites = [kit.Sprites["ui/page_dot"], kit.Sprites["ui/page_dot_on"]];
    }

    static LoginBonusWindow WeekCard(Kit kit, Component parent)
    {
        var window = kit.Make<LoginBonusWindow>(parent, "week", Place.Fill());
        var card = Card(kit, window, "毎日スタンプカード", "teal", "よく 来ましたな！");
        // Two lines of 198 with the gap of 13 and the padding of 6 above and below come to 421,
        // which just about fills the frame.
        AddDays(kit, window, kit.Box(card, "frame", Place.Strip(92, 420, 18, 18)), 198);
        // Added after the days, so that the stamp lies over them.
        AddStamp(kit, window);
        return window;
    }

    /// <summary>Three low lines of days below the event's ribbon. What has no room scrolls out of sight.</summary>
    static EventLoginBonusWindow EventCard(Kit kit, Component parent)
    {
        var window = kit.Make<EventLoginBonusWindow>(parent, "event", Place.Fill());
        var card = Card(kit, window, "", "coral", "今日は これですぞ！");
        window.BannerImage = kit.Make<RawImage>(card, "ribbon", Place.Around(270, 36), 420, 92);
        window.BannerImage.HitTest = false;
        window.PeriodText = kit.Text(card, "", Lettering.Note, Place.Strip(82, 24, 18, 18));
        var frame = kit.Make<Image>(card, "frame", Place.Strip(108, 404, 12, 12));
        frame.HitTest = false;
        // The image is only there to give the mask its shape; it cuts off days outside the frame
        // without being drawn itself.
        frame.Add<Mask>().ShowsGraphic = false;
        // Three lines of 122, two gaps of 13 and the padding of 12 make 404, exactly the frame's
        // height. A fourth line falls outside.
        AddDays(kit, window, frame.RectTransform, 122);
        AddStamp(kit, window);
        return window;
    }

    /// <summary>
    /// Lays out what both cards share and returns the box into which the caller puts its own parts.
    /// The paper and that box are siblings of equal place and size, so the contents don't hang on
    /// the paper. The window is switched off before it is returned, and callers go on filling it
    /// while it is inactive.
    /// </summary>
    static RectTransform Card(Kit kit, LoginBonusWindow window, string title, string colour, string greeting)
    {
        window.CharaBg = kit.Box(window, "host", Place.Around(288, 206).Sized(344, 344));
        kit.Picture(window.CharaBg, "daily/host", Place.Middle());
        window.CharacterRoot = kit.Box(window.CharaBg, "hand", Place.Middle(80, 18));
        kit.Balloon(window.CharaBg, greeting, Place.Around(16, 36).Sized(236, 64), 170);

        var card = kit.Picture(window, "ui/dialog", Place.At(18, CardTop, 540, CardHeight)).RectTransform;
        var inner = kit.Box(window, "card", Place.At(18, CardTop, 540, CardHeight));
        kit.Picture(inner, $"daily/head_{colour}", Place.At(0, 0));
        kit.Text(inner, title, Lettering.ScreenTitle with { Size = 34, Outline = Palette.Teal.Shade }, Place.Strip(16, 44, 40, 40));
        card.Name = "paper";
        window.Object.Active = false;
        return inner;
    }

    static void AddDays(Kit kit, LoginBonusWindow window, RectTransform frame, float height)
    {
        // The height of 10 is only a start: the size fitter below stretches the box to the height
        // that the grid asks for, so it grows with the number of days.
        var days = window.DailyItemsRoot = kit.Box(frame, "days", Place.Strip(0, 10));
        var grid = days.Grid(new Vector2(LoginBonusPictures.DayWidth, height), DaysInLine, Gap);
        (grid.PaddingTop, grid.PaddingBottom, grid.Alignment) = (6, 6, TextAlignment.UpperCentre);
        days.Add<SizeFitter>().Height = FitKind.Preferred;

        var day = window.DayItemBase = kit.Make<LoginBonusDayItem>(days, "day", Place.At(0, 0, LoginBonusPictures.DayWidth, height));
        day.BaseBg = kit.Picture(day, "daily/day_plain", Place.Fill());
        day.DayNumBg = kit.Picture(day, "daily/label_plain", Place.At(0, 0));
        // Both arrays hold the plain sprite first and the gold one second, so one index fits the
        // ground and its label.
        day.BaseBgSprites = [kit.Sprites["daily/day_plain"], kit.Sprites["daily/day_gold"]];
        day.DayNumBgSprites = [kit.Sprites["daily/label_plain"], kit.Sprites["daily/label_gold"]];
        day.DayNum = kit.Text(day, "", Lettering.Gauge, Place.Strip(2, 26, 4, 4));
        // The middle of what is left under the label, halfway between the label's lower edge and
        // the foot of the day. Gift and stamp are both centred on it.
        var middle = (LoginBonusPictures.LabelHeight + height) / 2;
        day.ItemIconRoot = kit.Box(day, "gift", Place.Around(LoginBonusPictures.DayWidth / 2, middle));
        // The limit of 150 tells the two cards apart: the week's 198 gets a scale of 0.9, the
        // event's 122 gets 0.8. The stamp below follows the same test with 1 and 0.85.
        day.ItemIconRoot.LocalScale = new Vector3(height > 150 ? 0.9f : 0.8f);
        // Made after the gift and before the stamp, so the pale veil dims the day but leaves the
        // stamp clear.
        day.BgShadow = kit.Picture(day, "ui/shade", Place.Fill(1, 1, 1, 6)).Object;
        day.BgShadow.Get<Image>()!.Colour = Palette.Paper.Light.ToColor().Faded(0.6f);
        day.CompleteStump = kit.Picture(day, "daily/stamp", Place.Around(LoginBonusPictures.DayWidth / 2, middle), height > 150 ? 1 : 0.85f);
        day.Particle = kit.Sparks(day, "icon/star_small", 14, 0.1f).Object;
        // Stays inactive, as this day is the pattern and not one of the days on the card.
        day.Object.Active = false;
    }

    /// <summary>Flies over everything else on the card.</summary>
    static void AddStamp(Kit kit, LoginBonusWindow window) => window.CompleteStampForThrow = kit.Picture(window, "daily/stamp", Place.Middle());
}

/*
 * Builds the loading panel, which has two forms, and the cover for the time before it. Loading
 * fills one panel with a whole screen and with a small sign; each has its own snail, state text
 * and gauge, and neither is hidden here. Boot puts the same night stage and snail into a bare
 * object without a panel. Gauge, Tips and Layout make the parts and return those that the panel
 * has to hold on to.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A snail that pulls its tape along, while the game loads.</summary>
public static class LoadingScreen
{
    const int GaugeLength = 6;
    const int MostTips = 3;
    /// <summary>
    /// Shared by Boot and AddScreen: the snail has to stand at the same point in both, or it would
    /// jump when one gives way to the other.
    /// </summary>
    const float WalkerX = 456;

    public static PanelLoading Loading(Kit kit)
    {
        var panel = kit.Screen<PanelLoading>("PanelLoading");
        panel.Depth = PanelDepths.Loading;
        AddScreen(kit, panel);
        AddSign(kit, panel);
        return panel;
    }

    /// <summary>The first thing that the player sees. The loading screen goes on where it ends.</summary>
    public static SceneObject Boot(Kit kit)
    {
        var cover = SceneObject.Template("PanelBoot");
        Place.Fill().Apply(cover.MakeRect(), default);
        kit.NightStage(cover.Transform);
        Snail(kit, cover.Transform, Place.Around(WalkerX, NightPictures.GroundY));
        return cover;
    }

    /// <summary>It stretches as if it crept, and stays.</summary>
    public static void Snail(Kit kit, Component parent, Place place, float size = 1)
    {
        // The size goes on the walker and the creeping on the figure inside it. If the clip scaled
        // the walker itself, it would overwrite the size, and the snail on the small sign would
        // lose its 0.36.
        var walker = kit.Box(parent, "walker", place);
        walker.LocalScale = new(size, size, 1);
        kit.Figure(walker, "night/snail", Place.Middle());
        var clip = new Clip("walking", 1.2f, loops: true);
        // The opposite signs make the snail longer by up to 5 percent while it gets lower by as
        // much, and the other way round. The clip finds its target by name, so this has to stay
        // the name of the figure.
        clip.Scale("snail", Sway.Curve(1.2f, 1, 0.05f), Sway.Curve(1.2f, 1, -0.05f));
        walker.Add<ClipPlayer>().Clips = [clip];
    }

    static Lettering OnBoard => Lettering.Heading with { Colour = Palette.White };

    static void AddScreen(Kit kit, PanelLoading panel)
    {
        var screen = panel.OutGameRoot = kit.Box(panel, "screen", Place.Fill());
        kit.NightStage(screen);
        panel.TipsUI = Tips(kit, screen);

        Snail(kit, screen, Place.Around(WalkerX, NightPictures.GroundY));
        panel.OutGameStateText = kit.Text(screen, "", OnBoard, Place.At(28, 892, 300, 40), TextAlignment.MiddleLeft);
        panel.OutGameProgressText = kit.Text(
            screen, "", OnBoard with { Size = 24 }, Place.TopRight(28, 896).Sized(200, 34), TextAlignment.MiddleRight);
        panel.StackGaugeImages = Gauge(kit, screen, Place.At(28, 952));
    }

    /// <summary>Comes down from the screen's upper edge.</summary>
    static void AddSign(Kit kit, PanelLoading panel)
    {
        var sign = panel.InGameRoot = kit.Box(panel, "sign", Place.Top(44).Sized(270, 64).Centred());
        kit.Card(sign, Place.Fill());
        Snail(kit, sign, Place.At(46, 50), 0.36f);
        panel.InGameStateText = kit.Text(
            sign, "Now Loading", Lettering.Heading with { Size = 22 }, Place.At(90, 6, 170, 30), TextAlignment.MiddleLeft);
        panel.InGameGaugeImages = Gauge(kit, sign, Place.At(90, 36));
    }

    static Image[] Gauge(Kit kit, Component parent, Place place)
    {
        // Six steps of 24 make the row 144 wide; the middles of the dots lie at 9, 33 and so on up
        // to 129.
        var row = kit.Box(parent, "gauge", place, GaugeLength * 24, 18);
        return [.. Enumerable.Range(0, GaugeLength).Select(i =>
        {
            // The unlit dot stays for good and isn't returned. The lit one lies over it at the
            // same point, so hiding a lit dot bares an empty step.
            kit.Picture(row, "ui/page_dot", Place.Around(9 + 24 * i, 9)).Colour = Palette.Board.Light.ToColor();
            return kit.Picture(row, "ui/page_dot_on", Place.Around(9 + 24 * i, 9));
        })];
    }

    static LoadingTipsUI Tips(Kit kit, Component parent)
    {
        var tips = kit.Make<LoadingTipsUI>(parent, "tips", Place.Fill());
        (tips.MyCanvasGroup, tips.TipsCount) = (tips.Add<AlphaGroup>(), MostTips);
        (tips.OnSprite, tips.OffSprite) = (kit.Sprites["ui/page_dot_on"], kit.Sprites["ui/page_dot"]);
        // Both cards take the same spot and cover each other; they differ in their name and the
        // width of their picture.
        tips.OtherTipsLayout = Layout(kit, tips, "things", Place.Top(60).Sized(400, 300));
        tips.CharaTipsLayout = Layout(kit, tips, "people", Place.Top(60).Sized(300, 300));
        return tips;
    }

    static TipsLayout Layout(Kit kit, LoadingTipsUI tips, string name, Place picture)
    {
        var card = kit.Card(tips, Place.At(28, 150, 520, 570));
        card.Name = name;
        // The tab dots are moved by 30 * (i - 1), so they stand at -30, 0 and 30 from the middle.
        // That is centred for three only; another MostTips needs another offset.
        var layout = new TipsLayout
        {
            Root = card.Object,
            Title = kit.Tape(card, "", Place.Around(170, 4), "yuzu"),
            TipsImage = kit.Make<RawImage>(card, "picture", picture),
            TipsMessage = kit.Paragraph(card, "", Lettering.Body, Place.Fill(36, 384, 36, 100), TextAlignment.UpperCentre),
            TabImages =
            [
                .. Enumerable.Range(0, MostTips).Select(i => kit.Picture(card, "ui/page_dot", Place.Bottom(48).Moved(30 * (i - 1), 0))),
            ],
            NextTextImage = kit.Sign(card, "next", Place.BottomRight(36, 45), 28, Palette.Ink.Shade),
        };
        // The card is 520 wide, so leaving out 260 gives each button one half of it. They are made
        // last to lie over picture and text, which lets a tap anywhere on the card turn the page.
        kit.Make<YarvButton>(card, "left", Place.Fill(right: 260)).OnClick.Bind(tips.TipsLeftMove);
        kit.Make<YarvButton>(card, "right", Place.Fill(left: 260)).OnClick.Bind(tips.TipsRightMove);
        return layout;
    }
}

/*
 * Builds the row of tabs over a card, in a low form with the icon beside the name and a tall one
 * with the icon above it. Each tab is a button that holds two complete looks, plain and chosen, of
 * which at most one is active. The returned parts carry the button and both looks, so a caller can
 * change the choice by switching them. The low strip leaves its widths to nested row layouts,
 * while the tall one works out each position itself.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Index dividers on the upper edge of a card, and the lists below them.</summary>
public static class Tabs
{
    const float Height = 56;
    const float TallHeight = 84;

    /// <summary>How many times as wide the chosen tab is.</summary>
    const float ChosenShare = 1.26f;

    /// <summary>Height of a divider's picture; what reaches below the strip isn't drawn.</summary>
    const float PlainHeight = 53;

    /// <summary>
    /// Each name completes that of a picture, as in ui/tab_coral, and its tone colours the text on
    /// it. Tabs take these in turn by their number, so the fifth is coral again.
    /// </summary>
    static readonly (string Name, Tone Tone)[] Papers =
        [("coral", Palette.Coral), ("teal", Palette.Teal), ("leaf", Palette.Leaf), ("violet", Palette.Violet)];

    /// <param name="tabs">Without an icon where it is empty.</param>
    /// <summary>Place it so that its lower edge is the upper edge of the card, which was made before.</summary>
    public static List<TabParts> TabStrip(
        this Kit kit, Component parent, Place place, float width, IReadOnlyList<(string Icon, string Name)> tabs, int chosen = 0)
    {
        var strip = kit.Box(parent, "tabs", place, width, Height).Add<RowLayout>();
        (strip.SetsWidth, strip.Alignment) = (true, TextAlignment.LowerCentre);
        // The chosen tab counts for 1.26 units and the others for one: with a width of 426 and
        // four tabs a unit is 426 / 4.26 = 100, and 3 * 100 + 126 fills the strip again.
        var unit = width / (tabs.Count - 1 + ChosenShare);
        // The spread runs the query here and once; kept lazy, it would build the tabs again at
        // each walk through it.
        return [.. tabs.Select((tab, i) => kit.Tab(strip, tab.Icon, tab.Name, i, unit, i == chosen))];
    }

    /// <summary>
    /// Dividers of one width, each with an icon over its name. The chosen one stands higher. Place the strip as with <see cref="TabStrip"/>.
    /// </summary>
    public static List<TabParts> TallTabStrip(
        this Kit kit, Component parent, Place place, float width, IReadOnlyList<(string Icon, string Name)> tabs, int chosen = 0)
    {
        var strip = kit.Box(parent, "tabs", place, width, TallHeight);
        var unit = width / tabs.Count;
        return [.. tabs.Select((tab, i) =>
        {
            var (paper, tone) = Papers[i % Papers.Length];
            // No layout helps here: a tab's number gives its position, and both looks fill the
            // same button, so the choice changes no width.
            var button = kit.Make<YarvButton>(strip, tab.Name, Place.At(i * unit, 0), unit, TallHeight);
            button.ResouceSoundName = Buttons.Click;
            var plain = kit.Box(button, "plain", Place.Fill());
            // From 14 down, 73 of height would end at 87, 3 below the strip. The fill therefore
            // shows only 71 / 81 of the picture, about 0.88.
            var divider = kit.Picture(plain, $"ui/tab_{paper}", Place.At(2, 14, unit - 4, TallHeight - 11));
            (divider.Fill, divider.FillReversed, divider.FillAmount) = (FillKind.Vertical, true, (TallHeight - 14 - 3 + 4) / (TallHeight - 3));
            kit.Icon(plain, tab.Icon, Place.Around(unit / 2, 39), 36);
            kit.Text(plain, tab.Name, (Lettering.Button with { Size = 18, Spacing = 0 }).On(tone), Place.Strip(58, 20, 5, 5));
            var front = kit.Box(button, "chosen", Place.Fill());
            kit.Picture(front, "ui/tab_chosen", Place.At(-2, 0, unit + 4, TallHeight - 1));
            kit.Icon(front, tab.Icon, Place.Around(unit / 2, 34), 42);
            kit.Text(front, tab.Name, Lettering.Button with { Size = 20, Spacing = 0 }, Place.Strip(57, 22, 5, 5));
            (plain.Object.Active, front.Object.Active) = (i != chosen, i == chosen);
            return new TabParts(button, plain.Object, front.Object);
        })];
    }

    static TabParts Tab(this Kit kit, Component strip, string icon, string name, int number, float unit, bool isChosen)
    {
        var (paper, tone) = Papers[number % Papers.Length];
        var button = kit.Make<YarvButton>(strip, name, Place.Middle(), unit, Height);
        button.ResouceSoundName = Buttons.Click;
        // The button is made one unit wide even when it is chosen; this layout lets the active
        // look decide the width.
        button.Add<RowLayout>().SetsWidth = true;

        var plain = kit.Look(button, "plain", unit, !isChosen);
        // It would end at 11 + 53 = 64, 8 below the strip, so the fill shows 46 / 61 of it, about
        // 0.75.
        var divider = kit.Picture(plain, $"ui/tab_{paper}", Place.At(2, 11, unit - 4, PlainHeight));
        (divider.Fill, divider.FillReversed, divider.FillAmount) = (FillKind.Vertical, true, (Height - 11 - 3 + 4) / (PlainHeight + 8));
        kit.Content(plain, icon, name, (Lettering.Button with { Size = 21, Spacing = 0 }).On(tone), 3);

        var chosen = kit.Look(button, "chosen", unit * ChosenShare, isChosen);
        kit.Picture(chosen, "ui/tab_chosen", Place.At(-3, 0, unit * ChosenShare + 6, Height + 2));
        kit.Content(chosen, icon, name, Lettering.Button with { Size = 23, Spacing = 0 }, 4);
        return new TabParts(button, plain.Object, chosen.Object);
    }

    static RectTransform Look(this Kit kit, Component button, string name, float width, bool isShown)
    {
        var look = kit.Box(button, name, Place.Middle(), width, Height);
        look.Add<LayoutElement>().PreferredWidth = width;
        look.Object.Active = isShown;
        return look;
    }

    /// <summary>
    /// A margin of twice the shift on one side moves the centred row by the shift itself: 3 gives a
    /// margin of 6.
    /// </summary>
    static void Content(this Kit kit, Component look, string icon, string name, Lettering style, float shift)
    {
        var row = kit.Box(look, "row", Place.Fill(6, 2 * shift, 6)).Add<RowLayout>();
        (row.Spacing, row.SetsWidth, row.Alignment) = (3, true, TextAlignment.MiddleCentre);
        // Without an icon there is no box either, as an empty one would take up width and spacing
        // and push the name off centre.
        if (icon != "")
        {
            var size = style.Size * 1.3f;
            var place = kit.Box(row, "icon", Place.Middle(), size, size);
            place.Add<LayoutElement>().PreferredWidth = size;
            kit.Icon(place, icon, Place.Middle(), size);
        }

        kit.Text(row, name, style, Place.Middle());
    }
}

/*
 * Builds the food drawer as a tree of objects and stores in PanelFood the pieces that its own code
 * will later fill, show or move. Food makes the card first, and Gauge, Hunger, AddDetail and
 * AddGrid then hang their parts on it, so the card has to exist before any of them runs. Nothing
 * is filled in here: texts begin empty, prospect bars begin at zero, and the grid gets one icon as
 * a pattern. The methods keep no state of their own; what they share is the panel passed from one
 * to the next.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's food. The panel puts a copy of its icon for each kind into the grid.</summary>
public static class FoodDrawer
{
    const int Columns = 6;
    const float Cell = 72;
    const float Gap = 10;

    /// <summary>Of the shared icon.</summary>
    const float IconSize = 92;

    public static PanelFood Food(Kit kit)
    {
        var panel = kit.Screen<PanelFood>("PanelFood");
        // The drawer gets the same 304 that HighHeight is set to below, so the two have to change
        // together.
        var card = panel.PanelRoot = kit.Drawer(panel, "フード", 304);
        (panel.LowHeight, panel.HighHeight) = (224, 304);
        (panel.HpGauge, panel.ProspectHpGauge) = Gauge(kit, card, "HP", "leaf", Place.At(24, 44));
        (panel.SpGauge, panel.ProspectSpGauge) = Gauge(kit, card, "SP", "sky", Place.At(284, 44).Sized(228, 28));
        panel.HungryGauge = Hunger(kit, card, Place.At(24, 78).Sized(200, 38));
        AddDetail(kit, panel, card);
        AddGrid(kit, panel, card);
        panel.EnchantIconRoot = kit.Make<EnchantIconRoot>(card, "holds", Place.At(280, -2));
        panel.EnchantIconRoot.IconImages = kit.Icons(panel.EnchantIconRoot, 5, 32, 0, -34);
        kit.RoundButton(card, "close", Place.TopRight(10, -30), panel.OnClickCloseButton, ButtonKind.Delete);
        // Made after the drawer and directly on the panel, so that a dragged icon lies over the
        // card and isn't cut off by the window of the grid.
        panel.DragIconRoot = kit.Box(panel, "dragged", Place.Middle());
        return panel;
    }

    static (Gauge Gauge, Image Prospect) Gauge(Kit kit, Component card, string name, string fill, Place place)
    {
        var gauge = kit.NumberGauge(card, name, fill, place);
        // The bar for losses is found by its object name. If the gauge had no child of that name,
        // the null would throw here while the drawer is built.
        return (gauge, Prospect(kit, gauge.Find("gauge_lost")!.Get<Image>()!, fill));
    }

    /// <summary>Turns what shows a loss into what shows a gain.</summary>
    static Image Prospect(Kit kit, Image lost, string fill)
    {
        (lost.Sprite, lost.Colour, lost.FillAmount) = (kit.Sprites[$"ui/gauge_{fill}"], Color.White.Faded(0.5f), 0);
        // This is the same image, not a new one, so the gauge has no bar for losses afterwards.
        // Fill "leaf" gives it the sprite "ui/gauge_leaf", half faded, and its fill of 0 keeps it
        // unseen until the panel sets an amount.
        return lost;
    }

    /// <summary>Its texts stand over the bar, as both turn red.</summary>
    static HungryGauge Hunger(Kit kit, Component card, Place place)
    {
        var gauge = kit.Make<HungryGauge>(card, "まんぷく", place);
        var parts = kit.ThinGauge(gauge, "yuzu", Place.Foot(12));
        (gauge.Bar, gauge.Prospect) = (parts.Fill, Prospect(kit, parts.Lost, "thin_yuzu"));
        gauge.HungryLabelText = kit.Text(gauge, "まんぷく", Lettering.Gauge, Place.Strip(-2, 24, 12), TextAlignment.MiddleLeft);
        gauge.HungryText = kit.Text(gauge, "", Lettering.Gauge, Place.Strip(-2, 24, 0, 12), TextAlignment.MiddleRight);
        gauge.FullHungryIcon = kit.Sign(gauge, "alert", Place.Around(122, 12), 28, Palette.Coral);
        return gauge;
    }

    static void AddDetail(Kit kit, PanelFood panel, Component card)
    {
        // Hint and detail take the same rectangle, so the panel has to show one at a time through
        // HintText and DetailRoot.
        var place = Place.At(236, 80, 280, 44);
        var hint = kit.Box(card, "hint", place);
        kit.Text(hint, "えらんで、タップで 食べる", Lettering.Note, Place.Strip(0, 20), TextAlignment.MiddleLeft);
        kit.Text(hint, "ほかのプレイヤーには ドラッグ", Lettering.Note, Place.Strip(22, 20), TextAlignment.MiddleLeft);
        var detail = kit.Box(card, "detail", place);
        panel.FoodName = kit.Text(detail, "", Lettering.Body with { Size = 22 }, Place.Strip(0, 22, 0, 100), TextAlignment.MiddleLeft);
        panel.HpHeal = kit.Text(
            detail, "", Lettering.Note with { Colour = Palette.Leaf.Shade }, Place.At(0, 24, 140, 20), TextAlignment.MiddleLeft);
        panel.HungerPoint = kit.Text(
            detail, "", Lettering.Note with { Colour = Palette.Yuzu.Shade }, Place.At(144, 24, 130, 20), TextAlignment.MiddleLeft);
        panel.BuffUis = kit.Make<EnchantIconRoot>(detail, "gifts", Place.TopRight(0, 0));
        // Icons of 28 stand 30 apart from -92, at -92, -62 and -32, and end at -4. The name's
        // right margin of 100 keeps clear of them.
        panel.BuffUis.IconImages = kit.Icons(panel.BuffUis, 3, 28, -92, -28);
        (panel.HintText, panel.DetailRoot) = (hint.Object, detail.Object);
    }

    /// <summary>It scrolls without a bar: two rows hold nearly all that there is.</summary>
    static void AddGrid(Kit kit, PanelFood panel, Component card)
    {
        var view = kit.Make<ScrollView>(card, "view", Place.Fill(20, 130, 20, 8));
        view.Add<HitArea>();
        view.Viewport = kit.Box(view, "window", Place.Fill());
        view.Viewport.Add<ClipRect>();
        view.Content = panel.ContentsRoot = kit.Box(view.Viewport, "content", Place.Strip(0, 0));
        var grid = view.Content.Grid(new Vector2(Cell), Columns, Gap);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (4, 6, 4);
        (grid.Spacing, view.Horizontal) = (new Vector2(Gap, 8), false);
        // The content begins with no height and takes it from the rows of the grid, which gives
        // the view something to scroll.
        view.Content.Add<SizeFitter>().Height = FitKind.Preferred;

        // The pattern hangs on the card and not in the content, where the grid would give it a
        // cell.
        var icon = panel.ItemIconTemplate = kit.Make<PanelFoodItemIcon>(card, "food", Place.At(0, 0), Cell, Cell);
        icon.ChosenFrame = kit.Picture(icon, "ui/row_chosen", Place.Fill(-6, -6, -6, -6)).Object;
        icon.IconRoot = kit.Box(icon, "icon", Place.Middle(), IconSize, IconSize);
        // The shared icon is laid out for 92, so it is scaled by 72 / 92, about 0.78, to fill a
        // cell of 72.
        icon.IconRoot.LocalScale = new Vector3(Cell / IconSize, Cell / IconSize, 1);

        var none = kit.Box(card, "none", Place.Fill(20, 130, 20, 20));
        kit.Icon(none, "onigiri", Place.Left(70).Centred(), 64).Colour = Palette.OffLine.ToColor();
        kit.Text(none, "食べものは ありません", Lettering.Heading, Place.Fill(120), TextAlignment.MiddleLeft);
        // The box holds both picture and words, so switching this one object shows or hides them
        // together.
        panel.NoneText = none.Object;
    }
}

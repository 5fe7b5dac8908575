/*
 * Builds the controls that show or take a value: gauges, money, toggles, a slider, a step bar, a
 * dropdown and a text field. Each method makes a root at the given place, stacks pictures and
 * texts in it from back to front, and hands the control the parts that it has to move or switch.
 * The order of the calls is therefore the order of the layers. What comes back is the control, or
 * the label or parts through which the caller changes the value later.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Things that show or set a value.</summary>
public static class Values
{
    /// <summary>HP, SP and their like.</summary>
    /// <param name="fill">"leaf", "sky", "coral" or "yuzu".</param>
    public static GaugeParts Gauge(this Kit kit, Component parent, string name, string fill, Place place)
    {
        var root = kit.Box(parent, name, place, 248, 28);
        var trough = kit.Picture(root, "ui/gauge", Place.Fill());
        // Made before the bar so that it lies beneath, and shows only where it reaches further
        // than the bar. GaugeParts takes the two the other way round, the bar first.
        var lost = kit.Fill(root, "ui/gauge_lost");
        var bar = kit.Fill(root, $"ui/gauge_{fill}");
        kit.Text(root, name, Lettering.Gauge, Place.Fill(12, 0, 12), TextAlignment.MiddleLeft);
        return new GaugeParts(root, trough, bar, lost, kit.Text(root, "", Lettering.Gauge, Place.Fill(12, 0, 12), TextAlignment.MiddleRight));
    }

    /// <summary>A thin gauge without texts.</summary>
    public static GaugeParts ThinGauge(this Kit kit, Component parent, string fill, Place place)
    {
        var root = kit.Box(parent, "gauge", place, 96, 12);
        var trough = kit.Picture(root, "ui/gauge_thin", Place.Fill());
        var lost = kit.Fill(root, "ui/gauge_thin_lost");
        // The last part is null, as there is no label for the numbers; code that works with both
        // kinds of gauge has to allow for that.
        return new GaugeParts(root, trough, kit.Fill(root, $"ui/gauge_thin_{fill}"), lost, null);
    }

    /// <summary>What the player owns of a currency.</summary>
    /// <param name="icon">Empty for one that is loaded.</param>
    public static Label Money(this Kit kit, Component parent, string icon, string amount, Place place)
    {
        var pill = kit.Box(parent, icon == "" ? "money" : icon, place, 156, 44);
        kit.Picture(pill, "ui/money", Place.Fill());
        // The icon is 49 high on a pill of 44, so it stands out a little. Around 18.5 it ends at
        // 43, and the amount keeps clear of it with a margin of 46. That margin stays when there
        // is no icon yet.
        if (icon != "")
            kit.Icon(pill, icon, Place.Left(18.5f).Centred(), 49);
        return kit.Text(pill, amount, Lettering.Body with { Size = 25, Colour = Palette.White }, Place.Fill(46, 0, 17), TextAlignment.MiddleRight);
    }

    public static Toggle Toggle(this Kit kit, Component parent, Place place, bool on = false)
    {
        var toggle = kit.Make<Toggle>(parent, "toggle", place, 84, 44);
        toggle.Add<HitArea>();
        // Each look has a knob of its own as a child, so the knob changes sides, from 26 off the
        // left edge to 26 off the right, just by the looks being switched.
        toggle.OnLook = kit.Picture(toggle, "ui/toggle_on", Place.Fill()).Object;
        kit.Picture(toggle.OnLook.Transform, "ui/toggle_knob", Place.Right(26).Centred());
        toggle.OffLook = kit.Picture(toggle, "ui/toggle_off", Place.Fill()).Object;
        kit.Picture(toggle.OffLook.Transform, "ui/toggle_knob", Place.Left(26).Centred());
        // Set last, when both looks are known to the toggle.
        toggle.On = on;
        return toggle;
    }

    /// <summary>A box to tick.</summary>
    public static Toggle TickBox(this Kit kit, Component parent, Place place, bool on = false)
    {
        var toggle = kit.Make<Toggle>(parent, "tick", place, 36, 36);
        toggle.Add<HitArea>();
        toggle.OnLook = kit.Picture(toggle, "ui/tick_box_on", Place.Fill()).Object;
        toggle.OffLook = kit.Picture(toggle, "ui/tick_box", Place.Fill()).Object;
        toggle.On = on;
        return toggle;
    }

    /// <summary>A ruler with a bead on it.</summary>
    public static Slider Slider(this Kit kit, Component parent, Place place)
    {
        var slider = kit.Make<Slider>(parent, "slider", place, 272, 56);
        // Widens the area for the finger to 272 + 2 * 26 = 324 without changing the ruler.
        kit.Make<HitArea>(slider, "reach", Place.Fill(-26, 0, -26));        // at the ends half of the bead lies beside the ruler
        kit.Picture(slider, "ui/slider", Place.Middle());
        slider.Fill = kit.Picture(slider, "ui/slider_fill", Place.Middle());
        slider.Handle = kit.Picture(slider, "ui/slider_bead", Place.Left(0).Centred()).RectTransform;
        return slider;
    }

    /// <summary>A bar with a button at each end that moves it by a step.</summary>
    public static YarvScrollbar StepBar(this Kit kit, Component parent, Place place, int steps)
    {
        const float room = 70;
        var row = kit.Box(parent, "steps", place, 320, 56);
        // Margins of 70 keep the ends free for the buttons and leave the bar 320 - 140 = 180 wide.
        // It is made before them, since they call its methods.
        var bar = kit.Make<YarvScrollbar>(row, "bar", Place.Fill(room, 18, room, 18));
        kit.Picture(bar, "ui/scroll_bar", Place.Fill()).HitTest = true;
        // The handle's size is one step's share of the bar: with 5 steps 1 / 5, or 36 of 180.
        // Steps must be at least 1, as 0 would make the share infinite.
        bar.Handle = kit.Picture(bar, "ui/scroll_handle", Place.Fill()).RectTransform;
        (bar.Steps, bar.Size) = (steps, 1f / steps);
        kit.RoundButton(row, "minus", Place.Left(0), bar.OnTouchMinButton, ButtonKind.Extra);
        kit.RoundButton(row, "plus", Place.Right(0), bar.OnTouchMaxButton, ButtonKind.Extra);
        return bar;
    }

    /// <summary>One text out of several; the list opens below it.</summary>
    public static Dropdown Dropdown(this Kit kit, Component parent, Place place, params string[] options)
    {
        const float rowHeight = 56;
        var dropdown = kit.Make<Dropdown>(parent, "dropdown", place, 220, 48);
        dropdown.Add<HitArea>();
        kit.Picture(dropdown, "ui/button_small_paper", Place.Fill());
        kit.Sign(dropdown, "down", Place.Right(14).Centred().Moved(-12, -3), 24, Palette.Ink);
        dropdown.Caption = kit.Text(dropdown, "", Lettering.Body with { Size = 22 }, Place.Fill(16, 0, 44, 7), TextAlignment.MiddleLeft);

        // The list begins 8 below the button, which is 48 high. Its 22 beyond the rows are the
        // column's margins, 8 above and 14 below: three options make 3 * 56 + 22 = 190.
        var list = kit.Sheet(dropdown, "ui/card", Place.Strip(56, options.Length * rowHeight + 22));
        var column = kit.Box(list, "rows", Place.Fill(8, 8, 8, 14)).Add<ColumnLayout>();
        column.FillsWidth = true;
        // One row is made, however many options there are; the dropdown gets it together with a
        // copy of their texts.
        var row = kit.Make<DropdownRow>(column, "row", Place.Strip(0, rowHeight));
        row.Add<HitArea>();
        row.Mark = kit.Picture(row, "ui/row_chosen", Place.Fill()).Object;
        row.Label = kit.Text(row, "", Lettering.Body with { Size = 22 }, Place.Fill(14, 0, 14), TextAlignment.MiddleLeft);
        list.Add<DropdownSortingChange>();
        // Switched off only after it is filled, so that the dropdown starts closed.
        list.Object.Active = false;
        (dropdown.List, dropdown.Row, dropdown.Options) = (list.Object, row, [.. options]);
        return dropdown;
    }

    /// <summary>A field to write in.</summary>
    public static InputField TextField(this Kit kit, Component parent, string hint, Place place, int limit = 0, LineMode lines = LineMode.Single)
    {
        var field = kit.Make<InputField>(parent, "field", place, 350, 58);
        field.Add<HitArea>();
        kit.Picture(field, "ui/field", Place.Fill());
        field.Focus = kit.Picture(field, "ui/field_focused", Place.Fill()).Object;
        // A single line is centred in height and needs little margin; several lines start at the
        // top and keep 14 from the frame.
        var margin = lines == LineMode.Single ? 6 : 14;
        // The label isn't made to fit, so long text keeps its size and runs past the window, which
        // cuts it off.
        var window = kit.Box(field, "window", Place.Fill(16, margin, 14, margin)).Add<ClipRect>();
        var alignment = lines == LineMode.Single ? TextAlignment.MiddleLeft : TextAlignment.UpperLeft;
        var style = Lettering.Body with { Size = 26 };
        // Has the same left margin and alignment as the label, so that typed text begins where the
        // hint stood.
        field.Placeholder = kit.Text(window, hint, style with { Colour = Palette.Ink.Light, Weight = 0.018f }, Place.Fill(2), alignment).Object;
        field.Label = kit.Text(window, "", style, Place.Fill(2, 0, 2), alignment);
        (field.Label.Fits, field.Label.LineSpacing) = (false, 1.3f);
        (field.Lines, field.CharacterLimit, field.MarkColour) = (lines, limit, Palette.Teal.ToColor());
        return field;
    }

    /// <summary>
    /// A picture over the whole trough that is shown in part, from one side. The amount isn't set
    /// here; whoever holds the image does that.
    /// </summary>
    public static Image Fill(this Kit kit, Component trough, string picture)
    {
        var fill = kit.Picture(trough, picture, Place.Fill());
        fill.Fill = FillKind.Horizontal;
        return fill;
    }
}

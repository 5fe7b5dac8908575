/*
 * Adds methods to Kit that put together small displays: counters, gauges, timers, a clock,
 * captions and the strips along the screen's edges. Each one builds its pictures and labels under
 * the given parent, stores them in the fields of a component and returns what the caller will
 * drive. The first texts are only zeros or blanks until that component is given a value. They
 * don't depend on each other, except that WarningLine takes its strips from Edges.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Things that show a changing value by themselves.</summary>
public static class Displays
{
    /// <summary>What the player owns of a currency; it counts up and down.</summary>
    public static StoredValueDisplay Counter(this Kit kit, Component parent, string icon, Place place)
    {
        // Money returns only the label, so the pill is reached as its parent and the icon by its
        // name among the pill's children. Both lookups rely on how Money nests its parts.
        var text = kit.Money(parent, icon, "0", place);
        var pill = text.Transform.Parent!;
        var display = pill.Add<StoredValueDisplay>();
        (display.Text, display.Icon) = (text, pill.Find(icon)!.Get<Image>());
        return display;
    }

    /// <summary>A gauge with its value and the most that it can be.</summary>
    /// <param name="fill">"leaf", "sky", "coral" or "yuzu".</param>
    public static Gauge NumberGauge(this Kit kit, Component parent, string name, string fill, Place place)
    {
        var parts = kit.Gauge(parent, name, fill, place);
        var gauge = parts.Root.Add<Gauge>();
        (gauge.Bar, gauge.BG) = (parts.Fill, gauge.Find("gauge")!.Get<Image>());
        // The row sets its labels in the order they are made: value, slash, maximum. It is aligned
        // to the right, so longer numbers grow to the left.
        var row = kit.Box(gauge, "numbers", Place.Fill(12, 0, 12)).Add<RowLayout>();
        (row.SetsWidth, row.Alignment) = (true, TextAlignment.MiddleRight);
        gauge.CurrentText = Number("0");
        // Not kept, since the slash never changes.
        Number("/");
        gauge.MaxText = Number("0");
        return gauge;

        Label Number(string text) => kit.Text(row, text, Lettering.Gauge, Place.Middle());
    }

    /// <summary>A bar that runs through several colours.</summary>
    public static GradationImage GradientGauge(this Kit kit, Component parent, Place place, params Tone[] colours)
    {
        var trough = kit.Picture(parent, "ui/gauge", place);
        var shape = kit.Picture(trough, "ui/gauge_lost", Place.Fill(4, 4, 4, 4));
        // The shape cuts the bar to its outline without being drawn itself.
        shape.Add<Mask>().ShowsGraphic = false;
        var bar = kit.Make<GradationImage>(shape, "bar", Place.Fill());
        // Spreads the colours evenly from 0 to 1: three of them lie at 0, 0.5 and 1. Pass at least
        // two, since a single one would be placed at 0 / 0, which is not a number.
        bar.GradientSetting.Colors = [.. colours.Select((tone, i) => new GradientKey<Color>(i / (colours.Length - 1f), tone.Base.ToColor()))];
        return bar;
    }

    /// <summary>How long something goes on.</summary>
    public static LimitTimer Timer(this Kit kit, Component parent, Place place)
    {
        var pill = kit.Picture(parent, "ui/money", place);
        var timer = pill.Add<LimitTimer>();
        kit.Sign(pill, "clock", Place.Left(26).Centred(), 24, Palette.White);
        // Starts at 44 to leave room for the clock on the left.
        timer.TargetText = kit.Text(pill, "", Lettering.Second with { Colour = Palette.White }, Place.Fill(44, 0, 14), TextAlignment.MiddleLeft);
        return timer;
    }

    public static ClockWindow ClockWindow(this Kit kit, Component parent, Place place)
    {
        var frame = kit.Picture(parent, "clock/window", place);
        var clock = frame.Add<ClockWindow>();
        // Clips sun and moon, so they vanish at the edge of this strip when they move out of it.
        var sky = kit.Box(frame, "sky", Place.Middle(0, -24).Sized(132, 44)).Add<ClipRect>();
        clock.Sun = kit.Picture(sky, "clock/sun", Place.Middle());
        clock.Moon = kit.Picture(sky, "clock/moon", Place.Middle());
        var face = kit.Box(frame, "face", Place.Middle(0, 21).Sized(132, 40));
        // The index is the digit, so Numbers[7] is the picture of a 7.
        clock.Numbers = [.. Enumerable.Range(0, 10).Select(digit => kit.Sprites[$"clock/{digit}"])];
        // Tens come before ones, here and in Minutes; the digits of a pair are 19 apart, with the
        // colon in the middle between the pairs.
        clock.Hours = [Digit(-36), Digit(-17)];
        kit.Picture(face, "clock/colon", Place.Middle());
        clock.Minutes = [Digit(17), Digit(36)];
        return clock;

        Image Digit(float x) => kit.Picture(face, "clock/0", Place.Middle(x));
    }

    /// <summary>A caption on a strip, and a text below it that breaks by Japanese rules.</summary>
    public static LabelAndText LabelAndText(this Kit kit, Component parent, Place place)
    {
        var pair = kit.Make<LabelAndText>(parent, "pair", place);
        var strip = kit.Picture(pair, "ui/pill_white", Place.Strip(0, 32));
        strip.Colour = Palette.Teal.Base.ToColor();
        pair.Label = kit.Text(strip, "", Lettering.Second.On(Palette.Teal), Place.Fill(16, 0, 16), TextAlignment.MiddleLeft);
        // The strip is 32 high, so the text starts 10 below it.
        pair.Desc = kit.Paragraph(pair, "", Lettering.Body, Place.Fill(16, 42, 16));
        return pair;
    }

    /// <summary>A text that an animation writes again and again.</summary>
    public static TextRevealHelper WrittenText(this Kit kit, Component parent, string text, float seconds, Place place)
    {
        var label = kit.Text(parent, text, Lettering.Heading, place);
        // The letters appear during the first 60 percent, and the whole text then stays until the
        // loop starts again: with 5 seconds and 10 letters, it is complete after 3. The count is
        // fixed here, so a text that is changed later would still be revealed up to the old
        // length. The empty path means the label's own object, which is why the helper has to sit
        // there.
        var clip = new Clip("writing", seconds, loops: true).Animate<TextRevealHelper>(
            "", nameof(TextRevealHelper.MaxVisibleCharacters), Clip.Smooth((0, 0), (seconds * 0.6f, text.Length), (seconds, text.Length)));
        label.Add<ClipPlayer>().Clips = [clip];
        return label.Add<TextRevealHelper>();
    }

    /// <summary>Pinked strips along the edges of the screen.</summary>
    public static WarningLine WarningLine(this Kit kit, Component parent)
    {
        var line = kit.Make<WarningLine>(parent, "warning", Place.Fill());
        (line.Images, line.Colour) = (kit.Edges(line), Palette.Coral.ToColor());
        return line;
    }

    /// <summary>White strips all around the screen, their teeth inwards.</summary>
    public static Image[] Edges(this Kit kit, Component parent)
    {
        // Width and height are halves of a screen of 576 by 1024, and depth is how far the middle
        // of a strip lies from the edge. A strip at full length spans the width. Each upright side
        // takes two, scaled to 512 / 576, about 0.89, so that each covers 512 and their centres
        // lie at 256 above and below the middle.
        const float width = 288, height = 512, depth = 11, half = height / (2 * width);
        return
        [
            Edge(0, height - depth, 0, 1), Edge(0, depth - height, 180, 1),
            Edge(depth - width, height / 2, 90, half), Edge(depth - width, -height / 2, 90, half),
            Edge(width - depth, height / 2, -90, half), Edge(width - depth, -height / 2, -90, half),
        ];

        // Here y counts upwards but Place.Middle counts downwards, hence the minus. The turn
        // points the teeth inwards: 0 at the top, 180 at the bottom, 90 at the left and -90 at the
        // right.
        Image Edge(float x, float y, float turn, float length)
        {
            var edge = kit.Picture(parent, "ui/warning", Place.Middle(x, -y));
            (edge.Transform.LocalAngles, edge.Transform.LocalScale) = (new Vector3(0, 0, turn), new Vector3(length, 1, 1));
            return edge;
        }
    }
}

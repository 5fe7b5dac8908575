/*
 * Checks the components that display values: counting numbers, gauges, a countdown, a clock, a
 * blinking warning, a gradient bar and text effects. Each test has its own label, which carries
 * the component and in many cases also receives its text. The constructor sets the time zone and
 * creates the TimeManager from which the countdown tests take their limits. Animations are checked
 * by letting time pass, mesh effects by looking at the vertices they leave.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;

namespace Yarv.Tests;

public sealed class ValueDisplayTests : ServiceTest
{
    readonly Label label = new SceneObject("label").Add<Label>();

    public ValueDisplayTests()
    {
        // A fixed zone keeps the results independent of the machine the tests run on.
        UnixTime.Zone = TimeZoneInfo.Utc;
        TimeManager.CreateObject();
    }

    [Fact]
    public void A_number_counts_to_its_value_and_can_be_stopped()
    {
        var display = label.Add<StoredValueDisplay>();
        display.Text = label;
        display.Value = 1000;
        display.StartCount(3000, 0.5);
        Pass(0.2);
        // After 0.2 of 0.5 seconds the number must lie strictly between start and goal; the exact
        // value is left open. The separators have to go before parsing.
        Assert.InRange(int.Parse(label.Text.Replace(",", "")), 1001, 2999);
        Pass(0.4);
        Assert.Equal("3,000", label.Text);

        display.StartCount(5000, 0.5);
        Pass(0.1);
        // Setting the value has to end the running count, which would otherwise write over the 7
        // within the next 0.6 seconds.
        display.Value = 7;
        Pass(0.6);
        Assert.Equal("7", label.Text);
    }

    [Fact]
    public void Numbers_from_the_limit_on_are_red()
    {
        var display = label.Add<StoredValueDisplay>();
        display.Text = label;
        display.SetLimitValue(100);
        display.Value = 99;
        Assert.Equal("99", label.Text);
        // The limit itself already counts as reached: 99 stays plain, 100 turns red.
        display.Value = 100;
        Assert.Equal("<color=#ff0000>100</color>", label.Text);
    }

    [Fact]
    public void An_empty_gauge_hides_its_bar()
    {
        var gauge = label.Add<Gauge>();
        (gauge.Bar, gauge.CurrentText) = (new SceneObject("bar").Add<Image>(), label);
        gauge.SetValue(5, 10);
        Assert.Equal((0.5f, true, "5"), (gauge.FillAmount, gauge.Bar.Enabled, label.Text));
        gauge.SetValue(-3, 10);
        // An empty gauge switches its bar off and leaves the rate where it was, so 0.5 remains
        // from the call before. The text does not go below 0.
        Assert.Equal((0.5f, false, "0"), (gauge.Rate, gauge.Bar.Enabled, label.Text));
    }

    [Theory]
    [InlineData(47 * 3600, "1日")]
    [InlineData(3600, "1時間")]
    [InlineData(3599, "59分")]
    [InlineData(30, "1分以内")]
    public void The_rest_is_told_in_its_largest_unit(int seconds, string text)
    {
        // Units are rounded down: 47 hours are one day, 3599 seconds are 59 minutes. Less than a
        // minute has a text of its own.
        Timer().Setup(TimeManager.I.UtcNow().AddSeconds(seconds));

        Assert.Equal("<size=15>あと </size>" + text, label.Text);
    }

    [Fact]
    public void A_timer_ends_once_and_can_begin_anew_from_there()
    {
        var timer = Timer();
        List<string> ends = [];
        // Runs after the label has changed to its final text, and may call Setup again from
        // inside. The count lets only the first end start a new run, so two runs of 2 seconds fit
        // into the 10 that pass, and further calls would show up as extra entries.
        timer.OnLimit = () =>
        {
            ends.Add(label.Text);
            if (ends.Count == 1)
                timer.Setup(TimeManager.I.UtcNow().AddSeconds(2));
        };
        timer.Setup(TimeManager.I.UtcNow().AddSeconds(2));
        PassSeconds(10);
        Assert.Equal(["期限切れ", "期限切れ"], ends);

        // The greatest possible date stands for no limit at all, and the timer hides its object.
        timer.Setup(DateTime.MaxValue);
        Assert.False(timer.Object.Active);
    }

    [Fact]
    public void Sun_and_moon_cross_the_clock_half_a_day_apart()
    {
        var clock = label.Add<ClockWindow>();
        var texture = new Texture("digits", 4, 4);
        clock.Numbers = new Sprite[10];
        // A sprite of its own for each digit, though all share one texture, so that the checks
        // below can tell the digits apart.
        for (var i = 0; i < 10; i++)
            clock.Numbers[i] = new Sprite(texture);
        (clock.Hours, clock.Minutes, clock.Sun, clock.Moon) = ([Picture(), Picture()], [Picture(), Picture()], Picture(), Picture());

        clock.SetTime(12, 0);
        Assert.Equal((0, 50), (clock.Sun.RectTransform.AnchoredPosition.X, clock.Moon.RectTransform.AnchoredPosition.X));
        clock.SetTime(9, 5);
        // At 9:05 the leading zero of the hours is hidden, while that of the minutes is shown.
        Assert.False(clock.Hours[0].Object.Active);
        Assert.Equal([clock.Numbers[9], clock.Numbers[0], clock.Numbers[5]], [clock.Hours[1].Sprite!, clock.Minutes[0].Sprite!, clock.Minutes[1].Sprite!]);
    }

    [Fact]
    public void A_warning_blinks_until_it_is_closed()
    {
        var image = Picture();
        var warning = label.Add<WarningLine>();
        warning.Images = [image];
        warning.Close();
        warning.Open();
        Pass(0.5);
        Assert.Equal(1, image.Colour.A, 0.001f);
        Pass(0.25);
        // A quarter of a second after full strength the warning is on its way between the two
        // ends, so it fades and does not just switch.
        Assert.InRange(image.Colour.A, 0.1f, 0.9f);
        warning.Close();
        // Long enough for several changes, so a blinking that went on after Close would be likely
        // to show.
        Pass(2);
        Assert.Equal(0, image.Colour.A);
    }

    [Fact]
    public void A_gradient_bar_ends_in_the_colour_at_its_cut()
    {
        var bar = new SceneObject("bar", new SceneObject("canvas").Add<Canvas>().Transform).Add<GradationImage>();
        bar.RectTransform.SizeDelta = new Vector2(100, 10);
        bar.GradientSetting.Colors = [new(0.2f, new(1, 0, 0)), new(0.5f, new(0, 1, 0)), new(0.8f, new(0, 0, 1))];
        bar.FillAmount = 0.25f;
        bar.Add<MeshProbe>();
        bar.RebuildNow();

        var corners = bar.Get<MeshProbe>()!.Seen;
        Assert.Equal(6, corners.Count);
        // The bar is 100 wide around its middle, so a fill of 0.25 reaches from -50 to -25. Six
        // corners make the two triangles of one quad.
        Assert.Equal((-50, -25), (corners[0].Position.X, corners[2].Position.X));
        // The expected colours fit stops that are spread over the whole width: 0.25 then stands
        // for 0.2 + 0.25 × 0.6 = 0.35, which is halfway from red at 0.2 to green at 0.5.
        Assert.Equal((new Color32(255, 0, 0), new Color32(128, 128, 0)), (corners[0].Colour, corners[2].Colour));
    }

    [Fact]
    public void Effects_colour_a_text_from_top_to_bottom_and_hide_its_end()
    {
        List<CanvasVertex> mesh = [];
        // Two characters of six vertices each, the even ones at the bottom and the odd ones at the
        // top.
        for (var i = 0; i < 12; i++)
            mesh.Add(new CanvasVertex(new Vector3(0, i % 2 == 0 ? -10 : 10, 0), default, new Color32(200, 100, 0)));

        new GradationColor { TopColor = Color.White, BottomColor = new(0, 0, 0, 0.5f) }.Modify(mesh);
        new TextMaxVisibleCharacters { Max = 1 }.Modify(mesh);

        // The gradient is multiplied with the colour that is there: black at half alpha leaves (0,
        // 0, 0, 128) at the bottom, white leaves the top unchanged.
        Assert.Equal((new Color32(0, 0, 0, 128), new Color32(200, 100, 0)), (mesh[0].Colour, mesh[1].Colour));
        // With one character allowed, vertices 6 to 11 stay in the mesh but become transparent.
        Assert.Equal((0, 0), (mesh[6].Colour.A, mesh[11].Colour.A));
    }

    static Image Picture() => new SceneObject("picture").Add<Image>();

    LimitTimer Timer()
    {
        var timer = label.Add<LimitTimer>();
        timer.TargetText = label;
        return timer;
    }

    /// <summary>The clock tells of seconds in frames, so both have to pass together.</summary>
    void PassSeconds(int count)
    {
        for (var i = 0; i < count; i++)
            Pass(1);
    }

    sealed class MeshProbe : MeshEffect
    {
        public List<CanvasVertex> Seen { get; private set; } = [];

        /// <summary>
        /// Keeps a copy, so later changes to the list do not alter what was seen.
        /// </summary>
        public override void Modify(List<CanvasVertex> mesh) => Seen = [.. mesh];
    }
}

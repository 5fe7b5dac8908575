/*
 * Checks curves, gradients, hashes, chance, noise, colours and paths against values that can be
 * worked out by hand. No world is needed, so there is no EngineTest below it. Random keeps its
 * state between calls, which is why the test of chance seeds it before each run it compares.
 */
using System;
using System.Numerics;
using Random = Engine.Random;

public class NumberTests
{
    /// <summary>
    /// The slopes at these keys are flat, so a quarter of the way up gives 3/16 - 2/64 = 0.15625,
    /// and a quarter of the way down 0.84375. With Repeat, -0.25 lands at 1.75 and 2.25 at 0.25,
    /// which are equally high. BackAndForth turns 3 into 1, the peak.
    /// </summary>
    static readonly CurveKey[] Triangle = [new(0, 0), new(1, 1), new(2, 0)];

    [Theory]
    [InlineData(0.5f, CurveEnd.Hold, 0.5f)]
    [InlineData(-0.5f, CurveEnd.Hold, 0)]
    [InlineData(1.25f, CurveEnd.Hold, 0.84375f)]
    [InlineData(2.25f, CurveEnd.Repeat, 0.15625f)]
    [InlineData(-0.25f, CurveEnd.Repeat, 0.15625f)]
    [InlineData(3, CurveEnd.BackAndForth, 1)]
    public void A_curve_is_smooth_between_its_keys_and_goes_on_outside(float time, CurveEnd end, float value) =>
        Assert.Equal(value, new Curve(Triangle) { Before = end, After = end }.At(time), 0.0001f);

    [Fact]
    public void A_curve_follows_its_slopes_and_holds_at_infinite_ones()
    {
        var curve = new Curve(new(0, 0, 4, 4), new(0.25f, 1), new(1, 0, float.PositiveInfinity));
        // Halfway to the second key the values give 0.5, and the starting slope adds 4 * 0.25 / 8
        // = 0.125.
        Assert.Equal(0.625f, curve.At(0.125f), 0.0001f);
        // An infinite slope means no blending: the curve stays at 1 up to the last key and jumps
        // to 0 there.
        Assert.Equal((1, 0), (curve.At(0.99f), curve.At(1)));
        Assert.Equal(0.625f, StoredType.Copy(curve).At(0.125f), 0.0001f);
    }

    [Fact]
    public void A_gradient_blends_colour_and_alpha_apart()
    {
        var gradient = new Gradient { Colors = [new(0, Color.Black), new(1, Color.White)], Alphas = [new(0.5f, 1), new(1, 0)] };
        // Colour runs over 0 to 1 and gives 0.75, while alpha runs only over 0.5 to 1 and is
        // halfway at 0.5.
        Assert.Equal(new Color(0.75f, 0.75f, 0.75f, 0.5f), gradient.At(0.75f));
        Assert.Equal(gradient.At(0.75f), StoredType.Copy(gradient).At(0.75f));
    }

    [Fact]
    public void Names_have_their_standard_hash() => Assert.Equal(2081823275, Crc32.Of("Idle"));

    [Theory]
    [InlineData(3, "+3")]
    [InlineData(-3, "-3")]
    [InlineData(0, "")]
    public void Signed_numbers_leave_0_out(int value, string text) => Assert.Equal(text, Numbers.Signed(value));

    [Fact]
    public void Chance_keeps_to_its_bounds_and_repeats_with_its_seed()
    {
        Random.Seed(7);
        var first = (Random.Int(0, 1000), Random.Float(5, 2), Random.InCircle(), Random.Rotation());
        var (low, high) = (false, false);
        for (var i = 0; i < 100; i++)
        {
            // The bounds may come in either order, but the larger one is left out: 0 turns up and
            // 3 does not. Equal bounds give that number.
            low |= Random.Int(3, 0) == 0;
            high |= Random.Int(3, 0) == 3;
            Assert.InRange(Random.Float(5, 2), 2, 5);
            Assert.InRange(Random.InCircle().Length(), 0, 1.0001f);
        }

        Random.Seed(7);
        // The draws must come in the same order as in the first tuple, since each one moves the
        // sequence on.
        Assert.Equal(first, (Random.Int(0, 1000), Random.Float(5, 2), Random.InCircle(), Random.Rotation()));
        Assert.Equal((true, false, 4), (low, high, Random.Int(4, 4)));
    }

    [Fact]
    public void Noise_is_steady_and_fills_its_range()
    {
        var (least, most) = (1f, 0f);
        for (var x = 0f; x < 100; x += 0.01f)
        {
            var noise = Noise.Perlin(x, 0.3f);
            // Steadiness means less than 0.05 for a step of 0.01; the range is checked after some
            // 10,000 steps.
            Assert.True(MathF.Abs(noise - Noise.Perlin(x + 0.01f, 0.3f)) < 0.05f);
            (least, most) = (MathF.Min(least, noise), MathF.Max(most, noise));
        }

        Assert.InRange(least, 0, 0.25f);
        Assert.InRange(most, 0.75f, 1);
    }

    /// <summary>
    /// Hue is a fraction of the full circle. Comparing as Color32 evens out rounding: 0.502 * 255
    /// is 128, or 80 in hex.
    /// </summary>
    [Theory]
    [InlineData("FF0000", 0, 1, 1)]
    [InlineData("00FF00", 1 / 3f, 1, 1)]
    [InlineData("0000FF", 2 / 3f, 1, 1)]
    [InlineData("808080", 0, 0, 0.502f)]
    [InlineData("FF00FF", 5 / 6f, 1, 1)]
    public void Colours_are_made_of_hue_saturation_and_value(string hex, float hue, float saturation, float value) =>
        Assert.Equal((Color32)Color.Hex(hex), (Color32)Color.FromHsv(hue, saturation, value));

    [Fact]
    public void Paths_run_through_their_points()
    {
        var spline = new SplinePath(Vector3.Zero, new(3, 0, 0), new(4, 0, 0));
        Assert.Equal((Vector3.Zero, new Vector3(4, 0, 0)), (spline.At(0), spline.At(1)));
        // Half the way is half the length: the path is 4 long, so X is 2 and not the middle
        // point's 3.
        Assert.Equal(2, spline.At(0.5f).X, 0.05f);
        Assert.Equal(Vector3.UnitX, spline.Direction(1));

        // Seven points make two cubic pieces that share the fourth. At 0.25 the first piece is at
        // its middle, (0 + 3 * 1 + 3 * 1 + 0) / 8 = 0.75 high.
        var bezier = new BezierPath(Vector3.Zero, new(0, 1, 0), new(1, 1, 0), Vector3.UnitX, new(1, -1, 0), new(2, -1, 0), new(2, 0, 0));
        Assert.Equal((new Vector3(0.5f, 0.75f, 0), Vector3.UnitX), (bezier.At(0.25f), bezier.At(0.5f)));
    }
}

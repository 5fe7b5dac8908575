/*
 * Checks number and geometry helpers: fixed point, comparison and rounding of floats, throws,
 * whole rectangles and polar places. These are pure functions of their arguments, so the class
 * needs neither the engine nor frames. Math means the library's class here.
 */
using System.Numerics;
using Dravik;
using Math = Dravik.Math;

public class ValueTests
{
    /// <summary>
    /// One is 256 steps. 0.009765625 is 2.5 steps and goes to 2, while 0.013671875 is 3.5 and goes
    /// to 4.
    /// </summary>
    [Theory]
    [InlineData(0.009765625f, 2)]
    [InlineData(0.013671875f, 4)]
    [InlineData(-0.009765625f, -2)]
    [InlineData(1, 256)]
    public void Fixed_point_rounds_halves_to_even(float value, int expected) => Assert.Equal(expected, Math.FixedPoint(value));

    /// <summary>
    /// The tolerance follows the size of the numbers: a difference of 0.0000005 passes beside 1,
    /// but 1e-30 is already too much beside 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1.0000005f, true)]
    [InlineData(1, 1.00001f, false)]
    [InlineData(0, 1e-44f, true)]
    [InlineData(0, 1e-30f, false)]
    public void Floats_are_equal_but_for_their_rounding(float a, float b, bool equal) => Assert.Equal(equal, Math.FloatEqual(a, b));

    [Fact]
    public void Two_decimals_are_kept()
    {
        Assert.Equal((0.12f, 0.14f), (MathUtility.RoundEx(0.125f), MathUtility.RoundEx(0.135f)));
        // Floor and ceiling keep their direction below zero, so -1.234 becomes -1.24 and -1.23,
        // not the mirror of the positive results.
        Assert.Equal((new Vector2(1.23f, -1.24f), new Vector2(1.24f, -1.23f)),
            (MathUtility.FloorEx(new Vector2(1.234f, -1.234f)), MathUtility.CeilEx(new Vector2(1.234f, -1.234f))));
        // The fraction is counted from the next lower whole number: -0.25 lies 0.75 above -1.
        Assert.Equal(0.75f, Math.FracFloat(-0.25f));
    }

    [Theory]
    [InlineData(0, 0, 4, 0, 2)]
    [InlineData(0, 3, 4, 0, 5)]
    [InlineData(0, 0, 0, 0, 1)]
    [InlineData(0, 9, 4, 0, 2)]      // from above the peak it is thrown level
    public void A_throw_arrives_at_its_goal(float x, float y, float endX, float endY, float height)
    {
        const float Gravity = -10;
        var (start, end) = (new Vector3(x, y, 0), new Vector3(endX, endY, 0));
        Assert.True(Math.GetParabolaInfo(start, end, height, Gravity, out var time, out var direction, out var speed));
        // Replays the flight with the returned values: start + velocity · t + g · t² / 2 must be
        // the goal.
        var landing = start + direction * speed * time + new Vector3(0, Gravity * time * time / 2, 0);
        if (y <= height)
            Assert.Equal(end, landing, (a, b) => Vector3.Distance(a, b) < 0.001f);
        Assert.Equal(1, direction.Length(), 0.0001f);
        // A throw to its own start with no height has no direction, so the answer is false. With a
        // height of 1, as in the third case, it goes straight up and succeeds.
        Assert.False(Math.GetParabolaInfo(start, start, 0, Gravity, out _, out _, out _));
    }

    [Theory]
    [InlineData(RectInt.CastType.Floor, 1, -2, 2, 3)]
    [InlineData(RectInt.CastType.Ceil, 2, -1, 3, 4)]
    [InlineData(RectInt.CastType.Round, 2, -2, 2, 4)]
    [InlineData((RectInt.CastType)3, 1, -1, 2, 3)]
    public void Rectangles_turn_whole_as_told(RectInt.CastType type, int x, int y, int width, int height)
    {
        var rect = new RectInt(new Rect(1.5f, -1.5f, 2.5f, 3.5f), type);
        // The four numbers are converted one by one. Round takes halves to even, so 1.5 and 2.5
        // both become 2. An unknown type cuts towards zero, so -1.5 becomes -1.
        Assert.Equal(new RectInt(x, y, width, height), rect);
        Assert.Equal(new IntVector2(-1, 1), new RectInt(0, 0, -3, 3).Center);
    }

    [Theory]
    [InlineData(0, 5, 0, 5, 0, 0)]
    [InlineData(1, 0, 0, 1, 90, 0)]
    [InlineData(0, 0, 1, 1, 90, 90)]
    public void Polar_places_go_both_ways(float x, float y, float z, float d, float v, float h)
    {
        var place = new Vector3(x, y, z);
        var polar = new Polar(place);
        // The first angle is measured from the Y axis, the second from X towards Z. Straight up
        // has no second angle, and 0 is given.
        Assert.True(polar == new Polar(d, v, h));
        Assert.Equal(place, polar.Position, (a, b) => Vector3.Distance(a, b) < 0.0001f);
        // The blend takes the short way, 20 degrees across the full circle, and doesn't bring the
        // result into one range: the same direction comes out as 360 from one side and 0 from the
        // other.
        Assert.Equal(360, Polar.Lerp(new Polar(1, 0, 350), new Polar(1, 0, 10), 0.5f).H, 0.001f);
        Assert.Equal(0, Polar.Lerp(new Polar(1, 0, 10), new Polar(1, 0, 350), 0.5f).H, 0.001f);
    }
}

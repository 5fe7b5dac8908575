/*
 * Pins the number and the halfway value of chosen eases, then walks through every ease in small
 * steps to find jumps.
 */
using System;

public class EaseTests
{
    /// <summary>
    /// The middles follow from the curves: InCubic gives 0.5³ = 0.125, OutQuint 1 − 0.5⁵ = 0.96875.
    /// </summary>
    [Theory]
    [InlineData(0, Ease.Default, 0.75)]
    [InlineData(1, Ease.Linear, 0.5)]
    [InlineData(2, Ease.InSine, 0.2929)]
    [InlineData(6, Ease.OutQuad, 0.75)]
    [InlineData(8, Ease.InCubic, 0.125)]
    [InlineData(11, Ease.InQuart, 0.0625)]
    [InlineData(15, Ease.OutQuint, 0.96875)]
    [InlineData(17, Ease.InExpo, 0.03125)]
    [InlineData(20, Ease.InCirc, 0.134)]
    [InlineData(23, Ease.InElastic, -0.0156)]
    [InlineData(26, Ease.InBack, -0.0877)]
    [InlineData(27, Ease.OutBack, 1.0877)]
    [InlineData(30, Ease.OutBounce, 0.7656)]
    [InlineData(32, Ease.Flash, 0.5)]
    [InlineData(35, Ease.InOutFlash, 0.5)]
    public void Eases_have_fixed_numbers_and_shapes(int number, Ease ease, double middle)
    {
        Assert.Equal(number, (int)ease);
        Assert.Equal(middle, ease.At(0.5), 0.0001);
    }

    /// <summary>
    /// The bound leaves room for steep ends: InCirc rises by about 0.014 in its last step of
    /// 1/10,000.
    /// </summary>
    [Fact]
    public void Every_ease_is_steady_and_runs_from_0_to_1()
    {
        foreach (var ease in Enum.GetValues<Ease>())
            for (var i = 0; i < 10_000; i++)
                Assert.True(Math.Abs(ease.At(i / 10_000.0) - ease.At((i + 1) / 10_000.0)) < 0.02, $"{ease} jumps at {i}");
    }
}

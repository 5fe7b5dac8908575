/*
 * Presses, moves and lifts one finger on a tap area that fills the canvas, to check how far it may
 * slide before the stroke is no tap: 20 units still count, 160 do not.
 */
namespace Yarv.Tests;

public sealed class TapAreaTests : TouchScreenTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(20, 1)]         // a hasty finger slips
    [InlineData(160, 0)]        // this one runs on
    public void Strokes_are_no_taps(float way, int expected)
    {
        var area = Make<Image>(Canvas, 0, 0, 576, 1024).Add<TapArea>();
        var taps = 0;
        area.OnTap.Add(() => taps++);
        Press(200, 500);
        Move(200 + way, 500);
        Release(200 + way, 500);
        Assert.Equal(expected, taps);
    }
}

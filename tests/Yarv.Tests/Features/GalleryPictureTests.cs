/*
 * Checks how a gallery picture is sized, tapped and enlarged by touch. The constructor shows a
 * sheet of 780 by 680 in a view of 576 by 1024 and counts taps; xUnit builds a new instance for
 * each case, so the count starts at 0.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class GalleryPictureTests : TouchScreenTest
{
    readonly GalleryScaling view;
    int taps;

    public GalleryPictureTests()
    {
        view = Make<GalleryScaling>(Canvas, 0, 0, 576, 1024);
        view.Add<HitArea>();
        view.Picture = Make<Image>(view);
        (view.Content, view.Limit) = (view.Picture.RectTransform, ScrollLimit.Clamped);
        view.OnTap.Add(() => taps++);
        view.Show(new Sprite(new Texture("sheet", 780, 680)));
        Frame();
    }

    /// <summary>
    /// A square is stretched to the proportions of 780 by 680: 600 becomes 600 * 1.21875 = 731.25
    /// wide and 600 * 1.0625 = 637.5 high.
    /// </summary>
    [Theory]
    [InlineData(512, 512, 624, 544)]
    [InlineData(780, 680, 780, 680)]
    [InlineData(600, 600, 731.25, 637.5)]
    public void Pictures_on_the_grid_keep_their_size(float width, float height, float shownWidth, float shownHeight) =>
        Assert.Equal(new Vector2(shownWidth, shownHeight), GalleryScaling.SizeOf(new Vector2(width, height)));

    [Theory]
    [InlineData(5, 1)]
    [InlineData(60, 0)]         // moves the picture
    public void A_short_tap_asks_for_the_next_sheet(float way, int expected)
    {
        Press(200, 500);
        Move(200 + way, 500);
        Release(200 + way, 500);
        Assert.Equal(expected, taps);
    }

    [Fact]
    public void Two_fingers_enlarge_the_picture_by_half_at_most_and_turn_no_sheet()
    {
        Press(200, 500);
        Press(300, 500, finger: 1);
        // The fingers go from 100 to 120 apart, which must enlarge the picture without reaching
        // the limit.
        Move(320, 500, finger: 1);
        Assert.InRange(view.Content!.SizeDelta.X, 781, 1169);
        // Now they are 360 apart, but the width stops at 780 * 1.5 = 1170.
        Move(560, 500, finger: 1);
        Assert.Equal(1170, view.Content.SizeDelta.X);
        Release(560, 500, finger: 1);
        Release(200, 500);
        Assert.Equal(0, taps);
    }
}

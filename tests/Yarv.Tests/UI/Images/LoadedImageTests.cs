/*
 * Checks the image that loads its sprite and the slideshow that cycles through several. Three
 * pictures of widths 1 to 3 are stored first, and Width reads the shown one back, so a number
 * tells which picture is seen. Both components are built by Make from a template that already has
 * its Image.
 */
using System.Collections.Generic;

namespace Yarv.Tests;

public sealed class LoadedImageTests : PictureTest
{
    public LoadedImageTests()
    {
        for (var width = 1; width <= 3; width++)
            StorePicture(new($"pictures/{width}", "picture"), width);
    }

    [Fact]
    public void The_last_sprite_that_was_asked_for_is_shown()
    {
        var shown = Make<LoadAsyncImage>();
        Assert.False(shown.Image.Enabled);
        shown.LoadAsync(new("pictures/1", "picture"));
        shown.LoadAsync(new("pictures/2", "picture"));
        Until(() => shown.Image.Enabled);
        // The extra frames give the first request time to arrive late; it must not replace the
        // second.
        Frames(20);
        Assert.Equal(2, Width(shown));

        // The texture is held across Cleanup, to see that it is destroyed and not just hidden.
        var texture = shown.Image.Sprite!.Texture;
        shown.Cleanup();
        Assert.True(texture == null && !shown.Image.Enabled);
    }

    [Fact]
    public void Sprites_take_turns_of_a_second()
    {
        var show = Make<LoadAsyncImageSlideshow>();
        for (var width = 1; width <= 3; width++)
        {
            var picture = new AssetAddress($"pictures/{width}", "picture");
            Keep(picture);
            show.Add(width, picture);
        }

        // Looks are taken in the middle of each second, at 0.5, 1.5, 2.5 and 3.5, away from the
        // moments of change.
        List<int> seen = [];
        for (var i = 0; i < 4; i++)
        {
            Pass(0.5);
            seen.Add(Width(show));
            Pass(0.5);
        }

        Assert.Equal([1, 2, 3, 1], seen);
        Pass(0.5);
        // At 4.5 seconds picture 2 is on, so its removal must show another at once.
        show.Remove(2);
        Assert.Equal(1, Width(show));
        Pass(1);
        Assert.Equal(3, Width(show));
        show.Remove(3);
        Pass(3);
        Assert.Equal(1, Width(show));
        show.Remove(1);
        Assert.False(show.Image.Enabled);
    }

    [Fact]
    public void A_sprite_that_is_taken_away_while_it_loads_is_never_seen()
    {
        var show = Make<LoadAsyncImageSlideshow>();
        show.Add(1, new("pictures/1", "picture"));
        show.Remove(1);
        Frames(50);
        Assert.Equal((0, false), (show.Count, show.Image.Enabled));
    }

    static int Width(LoadAsyncImageBase shown) => shown.Image.Sprite!.Texture.Width;

    T Make<T>() where T : LoadAsyncImageBase, new() =>
        EngineObject.Instantiate(Template<T>("image", made => made.Image = made.Add<Image>()), UI.MainCanvasTransform).Get<T>()!;
}

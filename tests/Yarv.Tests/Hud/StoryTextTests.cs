/*
 * Checks how story texts appear, are skipped and close again. Show sets a balloon up with a
 * callback that counts in displayed, Shown reads how many characters of the first and last line
 * can be seen, and the skips stand for the player's taps. A text has to be reported as displayed
 * exactly once before its balloon is closed.
 */
using System.Numerics;
using Yarv;
using Yarv.Tests;

/// <summary>Texts that stories put on the screen.</summary>
public sealed class StoryTextTests : PanelTest
{
    readonly EventMessageCustomBalloon balloon;
    int displayed;

    public StoryTextTests()
    {
        SoundManager.CreateObject();
        balloon = new SceneObject("text").Add<EventMessageCustomBalloon>();
        balloon.Object.MakeRect();
        balloon.BgTransform = Part<Image>(balloon).RectTransform;
        balloon.EdgeTransform = Part<Image>(balloon).RectTransform;
        (balloon.MessageText, balloon.NextImage) = (Part<YarvText>(balloon), Part<Image>(balloon));
        // Lets the new components have a frame with their parts in place before a text is set.
        Frame();
    }

    [Fact]
    public void Each_tap_ends_one_line_or_rest()
    {
        // Three lines, of which the middle one is empty and serves as a rest.
        Show(EventMessageCustomBalloon.DisplayMode.FADE_LINE, "first\n\nlast");
        Assert.Equal((0, 0), Shown());
        balloon.SkipOneAmimation();
        // The first tap completes "first", all 5 characters, and leaves the last line alone.
        Assert.Equal((5, 0), Shown());
        balloon.SkipOneAmimation();
        Frame();
        Assert.Equal(5, Shown().First);
        // The second tap only ended the rest, so the last line has at most just begun, and the
        // text isn't reported yet.
        Assert.InRange(Shown().Last, 0, 1);
        Assert.Equal(0, displayed);

        balloon.SkipOneAmimation();
        Frames(2);
        // The third tap completes "last", 4 characters, and that opens the balloon for good.
        Assert.Equal((5, 4), Shown());
        Assert.Equal((1, EventMessageCustomBalloon.BalloonProccess.OPENED), (displayed, balloon.Proccess));
    }

    [Theory]
    [InlineData(EventMessageCustomBalloon.DisplayMode.FADE_ALL, "text")]
    [InlineData(EventMessageCustomBalloon.DisplayMode.POP_SEQUENCE, "text")]
    [InlineData(EventMessageCustomBalloon.DisplayMode.FADE_SEQUENCE, "text")]
    [InlineData(EventMessageCustomBalloon.DisplayMode.NOMAL_SEQUENCE, "text")]
    [InlineData(EventMessageCustomBalloon.DisplayMode.NOMAL_SEQUENCE, "")]
    [InlineData(EventMessageCustomBalloon.DisplayMode.FADE_LINE, "")]
    public void A_skipped_text_stands_and_can_be_closed(EventMessageCustomBalloon.DisplayMode mode, string text)
    {
        Show(mode, text);
        balloon.SkipDisplayAmimation();
        Frames(2);
        Assert.Equal(1, displayed);
        // Whether the mode fades or pops, the skip must leave the text opaque and the balloon at
        // full size. An empty text counts as displayed too.
        Assert.Equal((1f, Vector3.One), (balloon.MessageText.Color.A, balloon.Transform.LocalScale));

        var closed = 0;
        balloon.CloseMessage(() => closed++);
        balloon.SkipCloseAnimation();
        Frame();
        // Closing destroys the balloon, which then compares equal to null, and calls back once.
        Assert.Equal((1, true), (closed, balloon == null));
    }

    (int First, int Last) Shown() => (balloon.MessageText.Lines[0].MaxVisibleCharacters!.Max, balloon.MessageText.Lines[^1].MaxVisibleCharacters!.Max);

    void Show(EventMessageCustomBalloon.DisplayMode mode, string text) => balloon.SetupNoClose(
        text, new CustomBalloonData { displayMode = mode, fadeDuration = 1, sendCharSpeed = 1, textSize = 20, isDisplayBalloon = true }, () => displayed++);
}

/*
 * Drives the movement pad with touches at set points and checks how its disc follows the finger
 * and what it draws. The test is also the character the pad asks, so IsGround and IsResting decide
 * which directions are followed. The constructor wires a template by hand and works on a copy of
 * it. Touches go down, move and up in that order, with frames in between where movement or fading
 * needs time.
 */
using System;
using System.Numerics;

namespace Yarv.Tests;

public sealed class PadTests : TouchScreenTest, IDabpadCharacter
{
    readonly Dabpad pad;

    public PadTests()
    {
        // With a height of 1920 the factor Screen.Height / 1920 is 1, which keeps the expected
        // distances simple.
        Screen.SetResolution(1080, 1920);
        var template = SceneObject.Template("pad");
        template.MakeRect();
        pad = template.Add<Dabpad>();
        pad.IconSprites = [new Sprite(new Texture("walk", 4, 4)), new Sprite(new Texture("run", 4, 4))];
        var power = pad.PowerController = Make<PowerController>(pad);
        power.RotateObj = Box(power);
        // The pad and its power controller share one LineDabpad, so both fields must point to it.
        var line = power.LineDabpad = pad.LineDabpad = Make<LineDabpad>(power.RotateObj);
        line.Strip = Make<Image>(line);
        line.Marks = Make<AlphaGroup>(line);
        power.Marks = Make<AlphaGroup>(power);
        power.Text = Make<Label>(power.Marks);
        power.IconTransform = Box(power.Marks);
        power.IconImage = Make<Image>(power.IconTransform);
        power.TapAnimeObj = Make<Image>(power);
        // From here on the field means the copy on the canvas, and the character is given to that
        // copy, not to the template.
        pad = EngineObject.Instantiate(pad, Canvas.Transform);
        pad.PowerController.Character = this;
    }

    public bool IsGround { get; set; } = true;

    public bool IsResting { get; set; }

    Image Icon => pad.PowerController.IconImage;

    /// <summary>Steps are shares of a second's way.</summary>
    [Theory]
    [InlineData(true, false, 120, 0, 1, 0)]
    [InlineData(true, false, 40, 0, 0, 0)]
    [InlineData(true, false, 2, -120, 0, 0)]
    [InlineData(true, false, 20, -120, 0, -1)]
    [InlineData(true, true, 20, -20, 0, 0)]
    [InlineData(true, false, 0, 120, 0, 0)]
    [InlineData(false, false, 120, 120, 0, 1)]
    public void The_disc_follows_the_finger_as_it_suits_the_character(bool isGround, bool isResting, float x, float y, int right, int up)
    {
        (IsGround, IsResting) = (isGround, isResting);
        pad.SetTracking(0, 50);
        var start = new Vector2(200, 300);
        pad.OnTouchDown(start);
        // The way the disc may go depends on the time of the last frame, so one of known length
        // comes first.
        Frame(0.02);
        pad.OnTouch(start + new Vector2(x, y));
        // 0.02 on this screen, so a full step is 200 * 0.02 = 4 sideways and 300 * 0.02 = 6 up or
        // down. On the ground a finger at (120, 0) pulls the disc 4 to the right, while one at (0,
        // 120) leaves it where it is.
        var speed = Screen.Height / 1920f * 0.02f;
        var way = pad.BasePos - start;
        Assert.Equal((right * 200 * speed, up * 300 * speed), (way.X, way.Y), Near);
    }

    [Fact]
    public void It_follows_only_players_who_try_that_out()
    {
        var settings = GlobalDataManager.CreateObject().SettingManager;
        // With the settings as they come, the disc stays where the finger went down.
        Assert.Equal(0, Follow());
        new SceneObject("options").Add<PanelSmartPhoneOption>().TempOption();
        Assert.True(Follow() > 0);
        // Switches both settings off again once the check is done.
        settings.EnabledJumpContinuosly = settings.TrackJumpDabpad = false;

        // Puts the finger down at 200, lifts it at 400 and returns how far the disc went sideways.
        float Follow()
        {
            pad.OnTouchDown(new Vector2(200));
            Frame(0.02);
            pad.OnTouchUp(new Vector2(400, 200), false);
            return pad.BasePos.X - 200;
        }
    }

    /// <summary>
    /// The disc goes towards the finger by at most step and stops at space from it. From 0 to 100
    /// with a space of 50, a step of 10 leads to 10, but one of 80 ends at 50. A finger at 40 is
    /// already within the space, and the disc isn't pushed back.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 50, 10, 10)]
    [InlineData(0, 100, 50, 80, 50)]
    [InlineData(0, -100, 50, 80, -50)]
    [InlineData(0, 40, 50, 80, 0)]
    public void It_never_comes_nearer_than_its_space(float from, float to, float space, float step, float expected) =>
        Assert.Equal(expected, PowerController.CalcTrackingPos(from, to, space, step));

    [Fact]
    public void A_climber_holds_the_disc_at_its_height_only_while_he_asks_for_it()
    {
        IsGround = false;
        pad.OnTouchDown(new Vector2(200));
        pad.PowerController.LockedTrackY = true;
        pad.OnTouch(new Vector2(200, 400));
        Assert.Equal(200, pad.BasePos.Y);
        // The lock held for one touch only. It wasn't set again, so the disc now rises, and a
        // climber has to ask anew each time.
        pad.OnTouch(new Vector2(200, 400));
        Assert.True(pad.BasePos.Y > 200);
    }

    [Fact]
    public void Each_touch_shows_what_the_character_does_and_leaves_nothing()
    {
        // The second round would show anything that the first one left behind.
        for (var touch = 0; touch < 2; touch++)
        {
            pad.OnTouchDown(new Vector2(100));
            pad.SetIcon(Dabpad.IconType.Run, false);
            pad.OnTouch(new Vector2(200, 100));
            Frames(30);
            Assert.True(pad.PowerController.IconTransform.Object.Active && pad.IsNeedUpdateIcon);
            Assert.Equal((1, 0.6f), (pad.PowerController.Marks.Alpha, pad.LineDabpad.Alpha));
            pad.OnTouchUp(new Vector2(200, 100), touch == 0);
            Frames(40);
            Assert.False(pad.PowerController.IconTransform.Object.Active);
            // The line has faded, but the icon still wants updates for a while, until the frames
            // after the loop.
            Assert.Equal((0, true), (pad.LineDabpad.Alpha, pad.IsNeedUpdateIcon));
        }

        Frames(20);
        Assert.False(pad.IsNeedUpdateIcon);
        Assert.Null(Icon.Sprite);
    }

    [Fact]
    public void A_hidden_pad_follows_unseen()
    {
        pad.IsVisible = false;
        pad.OnTouchDown(new Vector2(100, 200));
        pad.SetIcon(Dabpad.IconType.Run, false);
        Frames(20);
        // The disc's place is kept up to date though neither line nor icon can be seen.
        Assert.Equal((new Vector2(100, 200), 0), (pad.BasePos, pad.LineDabpad.Alpha));
        Assert.False(pad.PowerController.IconTransform.Object.Active);
    }

    public override void Dispose()
    {
        base.Dispose();
        // The resolution is static and would otherwise stay at this test's size for the next one.
        Screen.SetResolution(int.MaxValue, int.MaxValue);
    }

    /// <summary>
    /// Lets each axis differ by less than 0.01, since the distances are products of floats.
    /// </summary>
    static bool Near((float, float) a, (float, float) b) =>
        MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f;
}

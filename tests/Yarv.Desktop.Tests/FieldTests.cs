/*
 * Steers a pupil by presses and moves of a finger and checks where he ends up: running, jumping,
 * at the border, below the ground, and after a visit to the shop or a new start. Drag and Flick
 * make the gestures, and At reads his place afresh, so a copy of it serves as the place to compare
 * with. Two more tests watch the log's frame and the memory that steady play uses.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A pupil in the schoolyard, moved by the player's finger, with the real room behind it.</summary>
public sealed class FieldTests : GameTest
{
    static readonly Vector2 Middle = new(Screen.Width / 2f, Screen.Height / 2f);

    static Character Pupil => UserManager.I.MyUser.MainChara;

    static Vector2 At => new(Pupil.Transform.Position.X, Pupil.Transform.Position.Y);

    [Fact]
    public void A_pupil_runs_turns_jumps_lands_and_is_stopped_by_the_borders()
    {
        Register("ひなた");
        ArriveInField();
        var start = At;
        Drag(Screen.Width / 4f, 50);
        Assert.True(At.X > start.X + 3);
        Drag(-Screen.Width / 4f, 50);
        Assert.True(Pupil.IsLeft);

        var ground = At.Y;
        Flick();
        Until(() => At.Y > ground + 3, "the top of a jump");
        Until(() => Pupil.IsGround, "the ground");
        Assert.Equal(ground, At.Y, 0.01f);

        // 300 frames are enough to reach the left border. Another 50 in the same direction must
        // not move him, which shows that he was stopped there and not merely still on his way.
        Drag(-Screen.Width / 4f, 300);
        var border = At.X;
        Drag(-Screen.Width / 4f, 50);
        Assert.Equal(border, At.X, 0.01f);
        Assert.InRange(border, 0, 3);

        // Whoever gets below the ground comes back to where he stood, as often as it happens.
        var place = At;
        for (var i = 0; i < 2; i++)
        {
            // Put below the ground, he must be back at the place noted above within ten frames,
            // not at x = 40. The second round shows that the first has not spoilt the remembered
            // place.
            Pupil.Transform.Position = new Vector3(40, -5, 0);
            Frames(10);
            Assert.InRange((At - place).Length(), 0, 0.01f);
        }

        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Whoever_goes_to_the_shop_or_starts_anew_comes_back_to_the_same_spot()
    {
        Register("ひなた");
        ArriveInField();
        Drag(Screen.Width / 4f, 100);
        // He must have come to rest before his place is noted.
        Frames(100);
        var place = At;
        Tap("売店");
        Read("お店");
        Tap("校庭");
        ArriveInField();
        Assert.InRange((At - place).Length(), 0, 1 / 16f);

        Frames(100);        // the room hears of him once a second
        Start();
        ArriveInField();
        Assert.InRange((At - place).Length(), 0, 1 / 8f);
    }

    [Fact]
    public void Finds_that_are_told_one_after_the_other_all_stand_in_their_frame()
    {
        Register("ひなた");
        ArriveInField();
        var log = UIManager.I.PanelEventLog!;
        // Both are entered before the first is shown, so the second has to wait for its turn and
        // then stand at the same height in the frame.
        foreach (var find in (string[])["一つめ", "二つめ"])
            log.Entry(find);
        foreach (var find in (string[])["一つめ", "二つめ"])
        {
            Until(() => Sees(find), find);
            Frames(20);
            Assert.Equal(PlaceOf(log.Root.Get<Image>(Scope.Children)!).Y, PlaceOf(Texts().Find(label => label.Text == find)!).Y, 1f);
        }
    }

    [Fact]
    public void Frames_in_the_field_allocate_nothing()
    {
        Register("ひなた");
        ArriveInField();
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        SoundManager.I.StopBGM(0, 0);       // without loudspeakers its decoder works in the frame
        // Content with the first 20 frames in a row that allocate nothing. Something that
        // allocates steadily would keep this from ever coming true.
        Until(static () => AllocatedBy(20) == 0, "steady play");        // first the neighbours load, and messages come in between
    }

    /// <summary>Holds a finger away from where it came down.</summary>
    static void Drag(float way, int frames)
    {
        Input.Press(0, Middle);
        // The finger moves a tenth of the way per frame and then rests away from the middle for
        // the given frames, during which he keeps running. A negative way leads to the left.
        for (var share = 0.1f; share <= 1; share += 0.1f)
        {
            Input.Move(0, Middle + new Vector2(way * share, 0));
            Frame();
        }

        Frames(frames);
        Input.Release(0, Middle + new Vector2(way, 0));
        Frames(20);
    }

    static void Flick()
    {
        Input.Press(0, Middle);
        // The finger rises by 3% of the screen's height per frame up to 12% and is let go at once.
        // Without that rest it is a flick, which makes him jump.
        for (var i = 1; i <= 4; i++)
        {
            Frame();
            Input.Move(0, Middle + new Vector2(0, Screen.Height * 0.03f * i));
        }

        Frame();
        Input.Release(0, Middle + new Vector2(0, Screen.Height * 0.12f));
        Frame();
    }
}

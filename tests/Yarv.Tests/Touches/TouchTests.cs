/*
 * Drives the touch detection with simulated fingers and checks its state, the point a stroke is
 * counted from, and who is told what in which order. Tests change the raw input with Press, Move
 * or Release and then call Turn, which runs engine frames and lets the manager look at them. Notes
 * from the pad, the ring and the tap event gather in one list, play.Told. Several tests put a lock
 * or a hit area between finger and game and take it away while the finger is still down.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;

namespace Yarv.Tests;

public sealed class TouchTests : ServiceTest
{
    static readonly Vector2 Start = new(200, 400);

    readonly TouchPlay play = new();
    readonly Locker locker = new();
    readonly InputDetectManager touches;

    public TouchTests()
    {
        touches = new InputDetectManager(locker) { Dabpad = play, LongTapButtons = play };
        // There are no stroke detectors at first; the tests that need some call this again with
        // their own.
        touches.SetupDetectors([], play);
        touches.OnTap += () => play.Told.Add("tap");
    }

    /// <summary>A stroke of some centimetres that takes so many frames of so many seconds.</summary>
    [Theory]
    [InlineData(0, 1, 0.1, InputState.Tap)]
    [InlineData(0.1, 10, 0.04, InputState.Tap)]
    [InlineData(0, 6, 0.1, InputState.None)]
    [InlineData(0.5, 2, 0.1, InputState.Flick)]
    [InlineData(0.5, 10, 0.02, InputState.Flick)]
    [InlineData(0.5, 10, 0.04, InputState.None)]
    [InlineData(0.4, 2, 0.02, InputState.None)]
    public void A_raised_finger_leaves_a_tap_a_flick_or_nothing(float way, int frames, double seconds, InputState end)
    {
        Input.Press(0, Start);
        Turn();
        Assert.Equal(InputState.Stay, touches.State);

        // The way is covered in equal steps. A still finger is a tap after 0.1 seconds but not
        // after 0.6. Half a centimetre is a flick within 0.2 seconds but not after 0.4, and 0.4
        // centimetres are too short for one even in 0.04 seconds.
        for (var i = 1; i <= frames; i++)
        {
            Input.Move(0, Start + new Vector2(way * InputDetectManager.Cm2Px * i / frames, 0));
            Turn(seconds);
        }

        // 0.15 divides the rows: ways of 0 and 0.1 still count as staying, 0.4 and 0.5 as moving.
        Assert.Equal(way < 0.15 ? InputState.Stay : InputState.Move, touches.State);
        Input.Release(0, Start + new Vector2(way * InputDetectManager.Cm2Px, 0));
        Turn(seconds);
        Assert.Equal(end, touches.State);
        Assert.Equal(end == InputState.Tap, play.Told.Contains("tap"));
    }

    [Fact]
    public void A_long_touch_opens_the_ring_in_battle_and_moving_on_keeps_it_until_the_end()
    {
        touches.OnEnterBattle();
        Input.Press(0, Start);
        Turn();
        Turn(0.1, 4);
        // A finger held still for 0.4 seconds has opened the ring, and the pad stops tracking
        // until the finger is raised.
        Assert.False(play.EnabledTracking);

        Input.Move(0, Start + new Vector2(100, 0));
        Turn(0.1, 4);
        Input.Release(0, Start + new Vector2(100, 0));
        Turn();

        // This finger moves on before it is raised, and the end of the long touch is told before
        // the choice. Where a finger is held still to the end, that note comes last.
        Assert.Equal(["pad down", "ring open", "long touch over", "ring chosen", "ring closed"], play.Told);
        Assert.True(play.EnabledTracking);
    }

    [Fact]
    public void Only_the_first_finger_counts_and_none_while_locked()
    {
        Input.Press(1, Start);
        Turn();
        // The second finger lands elsewhere and moves while the first rests. State and starting
        // point must remain those of finger 1.
        Input.Press(2, Start * 2);
        Input.Move(2, Start);
        Turn(0.02, 5);
        Assert.Equal((InputState.Stay, Start), (touches.State, touches.GetBeginInputPos()));

        touches.AddTouchDownOnceEvent(() => play.Told.Add("once"));
        locker.Lock();
        Turn();
        Assert.Equal(InputState.None, touches.State);
        Input.Release(1, Start);
        Input.Release(2, Start);
        Turn();
        Turn();
        Input.Press(1, Start);
        Turn(0.02, 3);

        // The one-time call is still made under the lock, and just once, while the pad hears
        // nothing of the second press.
        Assert.Equal(["pad down", "once"], play.Told);
    }

    [Fact]
    public void A_finger_on_the_interface_plays_once_it_has_left_it()
    {
        AddButton();
        Input.Press(0, Middle);
        Turn(0.02, 3);
        Assert.Equal(InputState.None, touches.State);

        Input.Move(0, new Vector2(5, 5));
        Turn();
        // The touch counts from where the finger came off the button, not from Middle where it
        // went down.
        Assert.Equal((InputState.Stay, new Vector2(5, 5)), (touches.State, touches.GetBeginInputPos()));
    }

    /// <summary>Who closes a window or ends a talk doesn't strike at what was behind it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_on_what_goes_away_under_it_is_over(bool isLock)
    {
        // Either a lock or a button catches the press, and either is gone before the finger is
        // raised.
        var button = isLock ? null : AddButton();
        using (isLock ? locker.Hold(this) : null)
        {
            Input.Press(0, Middle);
            Turn(0.02, 3);
        }

        if (button != null)
            EngineObject.DestroyNow(button);
        // The finger now rests on open ground. If a new touch began here, "pad down" would be
        // noted, and the list has to stay empty.
        Turn(0.02, 3);
        Input.Release(0, Middle);
        Turn();
        Assert.Empty(play.Told);
    }

    /// <summary>Lessons cover the field with something that takes their taps.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stroke_that_begins_as_a_talk_ends_counts_from_where_it_began(bool isCovered)
    {
        touches.OnEnterBattle();
        var cover = isCovered ? AddButton() : null;
        using (locker.Hold(this))
        {
            Input.Press(0, Middle);
            Turn();
            Input.Move(0, Middle + new Vector2(100, 0));
            Turn(0.02, 3);
        }

        if (cover != null)
            EngineObject.DestroyNow(cover.Object);
        // Half a second would open the ring for a finger at rest. This one moved 100 under the
        // lock, so it must count as a stroke from Middle, although the manager was not free to
        // play it at the time.
        Turn(0.1, 5);
        Assert.Equal((InputState.Move, Middle), (touches.State, touches.GetBeginInputPos()));
        Assert.DoesNotContain("ring open", play.Told);
    }

    [Fact]
    public void So_does_one_that_begins_in_the_very_frame_in_which_the_talk_ends()
    {
        touches.OnEnterBattle();
        var cover = AddButton();
        using (locker.Hold(this))
        {
            Turn();
            Input.Press(0, Middle);
            // Runs the engine without the manager, so the press arrives while the lock is held but
            // is first looked at by the OnUpdate below, after the lock has gone. A whole Turn
            // would show it to the manager too early for this case.
            Frame();
        }

        touches.OnUpdate();
        Input.Move(0, Middle + new Vector2(100, 0));
        EngineObject.DestroyNow(cover.Object);
        Turn(0.1, 5);
        Assert.Equal((InputState.Move, Middle), (touches.State, touches.GetBeginInputPos()));
        Assert.DoesNotContain("ring open", play.Told);
    }

    /// <summary>Tube post sets down who falls. If the old stroke led on, he would run straight back into the shaft.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stroke_that_is_broken_off_goes_on_from_where_the_finger_is(bool isEarly)
    {
        var there = Middle + new Vector2(100, 0);
        // The press is held back either by a lock or by a button of the field. In both cases the
        // move that follows starts a stroke from Middle.
        if (!isEarly)
            AddButton().Add<FieldEventButton>();
        using (isEarly ? locker.Hold(this) : null)
        {
            Input.Press(0, Middle);
            Turn(0.02, 3);
        }

        Input.Move(0, there);
        Turn(0.02, 3);
        Assert.Equal((InputState.Move, Middle), (touches.State, touches.GetBeginInputPos()));

        // Breaks off the stroke while the finger stays down. The next turns must begin a new touch
        // at the finger's present place, in Stay, with nothing left of the 100 it had moved
        // before.
        touches.Reset();
        Turn(0.02, 3);
        Assert.Equal((InputState.Stay, there), (touches.State, touches.GetBeginInputPos()));
    }

    [Fact]
    public void A_finger_that_moves_on_a_button_of_the_field_plays_from_where_it_went_down()
    {
        AddButton().Add<FieldEventButton>();
        Input.Press(0, Middle);
        Turn(0.02, 3);
        Assert.Equal(InputState.None, touches.State);

        Input.Move(0, Middle + new Vector2(30, 0));
        Turn(0.02, 2);
        // Unlike a plain button, one of the field doesn't shift the starting point: the stroke
        // counts from where the finger went down.
        Assert.Equal((InputState.Move, Middle), (touches.State, touches.GetBeginInputPos()));
    }

    /// <summary>In a crowd there is a sign under every finger, and yet one has to change.</summary>
    [Fact]
    public void A_finger_held_on_a_button_of_the_field_opens_the_ring_and_presses_nothing()
    {
        var button = AddButton().Add<FieldEventButton>();
        button.OnUp.Add(() => play.Told.Add("let go"));
        Input.Press(0, Middle);
        Turn(0.1, 4);
        Assert.Equal(InputState.None, touches.State);
        // The same 0.4 seconds have just passed without effect outside battle. From here on the
        // held finger opens the ring, and the button lets go before the pad is told.
        touches.OnEnterBattle();
        Turn(0.1, 4);
        Input.Release(0, Middle);
        Turn();

        Assert.Equal(["let go", "pad down", "ring open", "ring chosen", "ring closed", "long touch over"], play.Told);
    }

    [Theory]
    [InlineData(0, 1, "up")]
    [InlineData(-0.2f, 1, "up")]
    [InlineData(-1, 0, "side")]
    [InlineData(1, 0.2f, "side")]
    [InlineData(0, -1, "")]
    [InlineData(0, 0.4f, "")]
    public void Strokes_go_to_the_first_detector_of_their_direction_that_wants_them(float x, float y, string taker)
    {
        List<string> takers = [];
        // The angles run from 0 at the right to 90 at the top, and a stroke to the left is matched
        // like its mirror image: (-1, 0) falls to "side" as 0 degrees would. (0, -1) is outside
        // the ranges, and (0, 0.4) is shorter than the 0.5 they ask for.
        touches.SetupDetectors(
        [
            [
                Detector(27, 153, "shy", false),
                Detector(27, 153, "up", true),
                Detector(-37, 18, "side", true),
                Detector(-37, 153, "late", true),
            ],
        ], play);

        Input.Press(0, Start);
        Turn();
        Input.Move(0, Start + new Vector2(x, y) * InputDetectManager.Cm2Px);
        Turn();

        // "shy" is asked first about upward strokes and refuses, so its name is no sign of a
        // taker. A further name beside the expected one would mean that the search went on after a
        // detector had accepted.
        takers.Remove("shy");
        Assert.Equal(taker, string.Join(' ', takers));

        InputDetectorStretchAngle Detector(float from, float to, string name, bool takes) =>
            new(0.5f, 0, from, to, InputState.Move, true, _ =>
            {
                takers.Add(name);
                return takes;
            });
    }

    [Theory]
    [InlineData(0.5f, 0.2f, true)]
    [InlineData(-0.5f, 0.2f, false)]     // a box knows its side
    [InlineData(0.5f, 1.5f, false)]
    public void A_box_takes_the_strokes_that_end_in_it(float x, float y, bool isTaken)
    {
        Vector2? taken = null;
        // The box reaches from 0.2 to 1 sideways and from -1 to 1 in height, in centimetres. A
        // stroke to (0.5, 1.5) ends above it, and one to the left isn't mirrored into it.
        touches.SetupDetectors(
        [
            [
                new InputDetectorStretch(0.2f, 1, -1, 1, InputState.Move, true, stroke =>
                {
                    taken = stroke;
                    return true;
                }),
            ],
        ], play);
        Input.Press(0, Start);
        Turn();
        Input.Move(0, Start + new Vector2(x, y) * InputDetectManager.Cm2Px);
        Turn();
        Assert.Equal(isTaken, taken is not null);
    }

    static Vector2 Middle => new Vector2(Screen.Width, Screen.Height) / 2;

    /// <summary>
    /// Sets a hit area in the middle of a canvas, under the point that Middle gives. The frame at
    /// the end runs without the manager, so it puts the button in place without counting as a look
    /// at the touches.
    /// </summary>
    static HitArea AddButton()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Orthographic = true;
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        canvas.Camera = camera;
        canvas.Transform.Position = new Vector3(0, 0, 10);
        var button = new SceneObject("Button").Add<HitArea>();
        button.Transform.SetParent(canvas.Transform, false);
        Frame();
        return button;
    }

    /// <summary>
    /// The order matters: the engine frame takes in the changed input, OnUpdate reads it, and
    /// OnFrameEnd closes the frame. With several frames the finger simply stays as it is, so
    /// Turn(0.1, 4) holds it for 0.4 seconds.
    /// </summary>
    void Turn(double seconds = 0.02, int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            Frame(seconds);
            touches.OnUpdate();
            touches.OnFrameEnd();
        }
    }
}

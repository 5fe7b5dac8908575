/*
 * Checks that input arriving between two frames is neither lost nor merged away. The tests feed
 * Input directly, run frames, and read BackHeld or Touches after each one. A touch shows one phase
 * per frame, so quick events are spread over the frames that follow.
 */
using System.Linq;

public class InputTests : EngineTest
{
    [Fact]
    public void The_back_key_is_held_for_a_frame_however_short_the_press()
    {
        Input.BackHeld = true;
        Input.BackHeld = false;
        Frame();
        Assert.True(Input.BackHeld);
        Frame();
        Assert.False(Input.BackHeld);
    }

    [Fact]
    public void A_lost_focus_cancels_also_the_touch_that_nobody_has_seen_yet()
    {
        Input.Press(1, new(10, 10));
        Frame();
        Input.Press(2, new(20, 20));
        Input.CancelAll();
        var phases = "";
        for (var i = 0; i < 4; i++)
        {
            Frame();
            phases += string.Concat(Input.Touches.Select(t => $" {t.Id} {t.Phase}")) + ",";
        }

        // Touch 1 was already seen, so its next phase is Cancelled. Touch 2 must show Began first
        // and is cancelled one frame later. Each frame adds a comma, so the last two were empty.
        Assert.Equal(" 1 Cancelled 2 Began, 2 Cancelled,,,", phases);
    }

    [Fact]
    public void A_tap_within_one_frame_is_seen_from_beginning_to_end()
    {
        Input.Press(0, new(10, 10));
        Input.Release(0, new(10, 10));
        Frame();
        Assert.Equal(TouchPhase.Began, Input.Touches[0].Phase);
        Frame();
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
        Frame();
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void A_stroke_within_one_frame_keeps_its_beginning_and_is_seen_before_its_end()
    {
        Input.Press(0, new(10, 10));
        Input.Move(0, new(10, 40));
        Input.Move(0, new(10, 90));
        Input.Release(0, new(10, 90));
        Frame();
        Assert.Equal(new(10, 10), Input.Touches[0].Position);
        Frame();
        // Both moves arrive as one Moved at the last position, 90, and the end waits for a third
        // frame.
        Assert.Equal((new(10, 90), TouchPhase.Moved), (Input.Touches[0].Position, Input.Touches[0].Phase));
        Frame();
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
    }
}

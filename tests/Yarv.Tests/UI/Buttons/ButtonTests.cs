/*
 * Touches buttons, a counter and a scrollbar on a panel and checks what counts as a click and what
 * is shown meanwhile. Add makes a button that writes its name into told when it is clicked, so the
 * list gives the clicks in order. Buttons are 100 wide and stand at 100 or 300, which puts touches
 * at 150 and 350 in their middles. Frames last 0.02 seconds, by which the tests turn waiting times
 * into frame counts.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Tests;

public sealed class ButtonTests : TouchScreenTest
{
    readonly TestPanel panel;
    readonly List<string> told = [];

    public ButtonTests() => panel = Make<TestPanel>(Canvas, 0, 0, 576, 1024);

    [Fact]
    public void A_click_shrinks_the_button_swells_it_and_leaves_it_as_it_was()
    {
        var button = Add<YarvButton>("a", 100);
        button.OnClickTweenAfter.Add(() => told.Add("after"));
        Press(150, 50);
        Frames(4);
        Assert.Equal(0.9f, Size(button));

        Release(150, 50);
        Assert.Equal(["a"], told);
        // The swelling passes within a few frames, so the largest of twelve sizes is kept. By the
        // last of them the button must be back at 1.
        var largest = Enumerable.Range(0, 12).Max(_ =>
        {
            Frame();
            return Size(button);
        });
        Assert.Equal((1.2f, 1), (largest, Size(button)));
        Assert.Equal(["a", "after"], told);
    }

    [Fact]
    public void A_finger_that_leaves_the_button_clicks_nothing_even_if_it_comes_back()
    {
        Add<YarvButton>("a", 100);
        Press(150, 50);
        // This point is off the button, which ends the press for good. Coming back doesn't renew
        // it, but a fresh tap works.
        Move(400, 500);
        Move(150, 50);
        Release(150, 50);
        Assert.Empty(told);

        Tap(150, 50);
        Assert.Equal(["a"], told);
    }

    [Fact]
    public void While_one_button_is_held_no_other_can_be_pressed()
    {
        var (held, other) = (Add<YarvButton>("held", 100), Add<YarvButton>("other", 300));
        Press(150, 50);
        Press(350, 50, finger: 1);
        Frames(4);
        Assert.Equal((0.9f, 1), (Size(held), Size(other)));
        Release(350, 50, finger: 1);
        Assert.Empty(told);

        // A button that goes away lets go.
        held.Object.Active = false;
        Tap(350, 50, finger: 1);
        Assert.Equal(["other"], told);
        // Shown again, the button must not keep the 0.9 of the press that was cut short.
        held.Object.Active = true;
        Frames(4);
        Assert.Equal(1, Size(held));
    }

    /// <summary>A template holds a disabled button; its copy is used again and again.</summary>
    [Fact]
    public void A_disabled_button_stands_on_other_paper_until_it_can_be_pressed_again()
    {
        var button = Add<YarvButton>("a", 100);
        (button.ButtonBg, button.ButtonText) = (Make<Image>(button), Make<Label>(button));
        button.ButtonBg.Sprite = new Sprite(Texture.White) { Name = "own" };
        (button.ButtonText.Colour, button.ButtonText.Add<Outline>().Width) = (Color.Black, 3);
        (button.Add<OffPaper>().Paper, button.Get<OffPaper>()!.Pale) = (new Sprite(Texture.White) { Name = "off" }, Color.White);
        button.SetEnable(false);
        Tap(150, 50);
        Assert.Empty(told);

        // The copy is made from a button that is already disabled and is then disabled once more.
        // It must still know its own sprite, colour and outline, and not take the pale look for
        // them.
        var copy = EngineObject.Instantiate(button, panel.Transform);
        foreach (var isOn in new[] { false, true, true, false, true })
        {
            copy.SetEnable(isOn);
            Assert.Equal(isOn ? ("own", Color.Black, true) : ("off", Color.White, false),
                (copy.ButtonBg!.Sprite!.Name, copy.ButtonText!.Colour, copy.ButtonText.Get<Outline>()!.Enabled));
        }
    }

    [Fact]
    public void Clicks_keep_a_distance_and_a_locked_panel_takes_none()
    {
        Add<YarvButton>("a", 100);
        Add<YarvButton>("b", 300);
        Tap(150, 50);
        // Another button is tapped, and still too soon: the distance counts across buttons. The
        // waits of 20 frames below make sure that the lock alone can stop the later tap.
        Tap(350, 50);
        Assert.Equal(["a"], told);

        Frames(20);
        using (panel.InputLocker.Hold(this))
            Tap(350, 50);
        Frames(20);
        Assert.Equal(["a"], told);
        Tap(350, 50);
        Assert.Equal(["a", "b"], told);
    }

    [Fact]
    public void A_key_takes_taps_as_fast_as_they_come()
    {
        // As keys the buttons are free of that distance, so taps without a pause between them
        // count, on the same key or another.
        Add<YarvButton>("a", 100).IsKey = true;
        Add<YarvButton>("b", 300).IsKey = true;
        Tap(150, 50);
        Tap(150, 50);
        Tap(350, 50);
        Tap(150, 50);
        Assert.Equal(["a", "a", "b", "a"], told);
    }

    [Theory]
    [InlineData(0.4, "click")]
    [InlineData(1.0, "")]
    [InlineData(2.0, "long")]
    public void A_button_can_tell_a_long_press(double seconds, string expected)
    {
        var button = Add<YarvLongPressButton>("click", 100);
        button.OnLongPress.Add(() => told.Add("long"));
        button.LongPressImage = Make<Image>(panel, 0, 500, 10, 10);
        Press(150, 50);
        Frames((int)(seconds / 0.02));
        // After 0.4 seconds the picture isn't partly filled, after 1 second it is. For 2 seconds
        // the last condition makes both sides true whatever the filling. A release halfway gives
        // neither a click nor a long press.
        Assert.Equal(seconds > 0.5, button.LongPressImage.FillAmount > 0 && button.LongPressImage.FillAmount != 1 || seconds > 1.5);
        Release(150, 50);
        Assert.Equal(expected, string.Join(",", told));
        Assert.Equal(0, button.LongPressImage.FillAmount);
    }

    [Fact]
    public void A_counter_speeds_up_while_it_is_held()
    {
        var times = new List<double>();
        var counter = Make<HitArea>(panel, 100, 0, 100, 100).Add<YarvCountButton>();
        (counter.DefaultTime, counter.StepTime) = (0.5f, 0.2f);
        counter.CountFunc.Add(() => times.Add(Clock.Time));
        Press(150, 50);
        Frames(50);
        Release(150, 50);
        Frames(50);
        // The first count comes with the press, the second after the default 0.5, and the third
        // after 0.5 - 0.2 = 0.3, at 0.8.
        Assert.Equal([0, 0.5, 0.8], times.Take(3).Select(t => System.Math.Round(t - times[0], 1)));
        // The press lasts 50 frames, one second, and as many follow it. A count in that second
        // half would lie beyond 1.1.
        Assert.True(times[^1] - times[0] < 1.1);
    }

    [Theory]
    [InlineData(0, "0.1 0.2 0.1")]
    [InlineData(1, "1 1 0")]
    [InlineData(2, "1 1 0")]
    [InlineData(5, "0.25 0.5 0.25")]
    public void The_ends_of_a_scrollbar_move_it_by_one_place(int steps, string expected)
    {
        var bar = Make<YarvScrollbar>(panel, 0, 0, 10, 100);
        // Five places have four gaps, so one press moves by 1 / 4 = 0.25. With one or two places a
        // press goes the whole way, and with 0 steps it moves by 0.1. A second press at the end
        // stays at 1.
        bar.Steps = steps;
        List<float> places = [];
        foreach (var press in new[] { bar.OnTouchMaxButton, bar.OnTouchMaxButton, bar.OnTouchMinButton })
        {
            press();
            places.Add(bar.Value);
        }

        Assert.Equal(expected, string.Join(" ", places));
    }

    T Add<T>(string name, float x) where T : YarvButton, new()
    {
        var button = Make<T>(panel, x, 0, 100, 100);
        // The picture is a child of the button, and Size reads the scale from it.
        button.TargetTransform = Make<Image>(button, 0, 0, 100, 100).RectTransform;
        button.OnClick.Add(() => told.Add(name));
        return button;
    }

    static float Size(YarvButton button) => button.TargetTransform!.LocalScale.X;
}

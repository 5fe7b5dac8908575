/*
 * Plays fingers and the mouse on a canvas and compares what the probes were told, word for word
 * and in order. Each test lays out hit areas, puts probes on them, and moves pointers with the
 * helpers of PointerTest, which run a frame after each step. Expect also empties the list, so each
 * call covers only what happened since the one before.
 */
using System.Linq;

public class PointerTests : PointerTest
{
    static readonly Rect Area = new(100, 100, 200, 200);

    [Fact]
    public void A_tap_is_told_in_order_to_the_nearest_handlers()
    {
        var panel = Add<HitArea>("panel", Area);
        Probe<HoverProbe>(panel);
        Probe<ClickProbe>(panel);
        // The place counts from the panel's corner, so the button covers 100 to 150 on the canvas.
        // (110, 110) lies on both and (200, 200) on the panel alone. The icon covers the button
        // but has no probe, so events have to climb to the button.
        var button = Add<HitArea>("button", new Rect(0, 0, 50, 50), panel.Transform);
        Probe<HoverProbe>(button);
        Probe<PressProbe>(button);
        Probe<ClickProbe>(button);
        Add<Image>("icon", new Rect(0, 0, 50, 50), button.Transform);

        Press(110, 110);
        Expect("button enter, panel enter, button down");
        Release(110, 110);
        // Enter and exit go to both objects, the click only to the nearest handler, though the
        // panel has a ClickProbe too.
        Expect("button up, button click, button exit, panel exit");
        Tap(200, 200);
        Expect("panel enter, panel click, panel exit");
    }

    /// <summary>
    /// The finger leaves for (400, 400) in each case. Coming back to the button clicks; ending on
    /// "other", which covers 280 to 330, clicks neither of the two.
    /// </summary>
    [Theory]
    [InlineData(110, 110, true)]
    [InlineData(290, 110, false)]
    [InlineData(500, 500, false)]
    public void A_click_needs_the_release_over_the_pressed_object_whatever_the_way(int x, int y, bool clicks)
    {
        Probe<ClickProbe>(Add<HitArea>("button", new Rect(100, 100, 50, 50)));
        Probe<ClickProbe>(Add<HitArea>("other", new Rect(280, 100, 50, 50)));
        Press(120, 120);
        Move(400, 400);
        Release(x, y);
        Expect(clicks ? "button click" : "");
    }

    [Fact]
    public void A_list_hears_of_presses_on_its_buttons_and_takes_the_finger_over_beyond_the_threshold()
    {
        var list = Add<HitArea>("list", Area);
        Probe<DragProbe>(list);
        var button = Add<HitArea>("button", new Rect(0, 0, 100, 100), list.Transform);
        Probe<PressProbe>(button);
        Probe<ClickProbe>(button);

        Press(150, 150);
        Expect("button down, list press within");
        // 9 units are not enough to drag and the 11 of the next move are. The list is already the
        // DragTarget before that, but is told nothing yet.
        Move(150, 159);
        Expect("");
        Assert.Equal("list", Pointer.Get(1)!.DragTarget!.Name);
        Move(150, 161);
        // The button gets its up when the list takes over, so no click follows at the release.
        Expect("list begin, button up, list drag");
        Move(150, 170);
        Expect("list drag");
        Release(150, 170);
        Expect("list end, list release within");
        // Once the finger is lifted, nothing is kept for it.
        Assert.Null(Pointer.Get(1));
    }

    [Fact]
    public void What_is_dragged_itself_keeps_its_click_and_is_named_where_it_drops()
    {
        var card = Add<HitArea>("card", Area);
        Probe<PressProbe>(card);
        Probe<DragProbe>(card);
        Probe<ClickProbe>(card);
        Press(150, 150);
        Move(150, 180);
        Release(150, 180);
        // Pressed and dragged object are the same here, so nobody takes the finger over, and the
        // click comes in spite of 30 units of way. There is no "press within" either: that goes to
        // a parent of what was pressed, not to the object itself.
        Expect("card down, card begin, card drag, card up, card click, card end");

        Probe<DropProbe>(Add<HitArea>("box", new Rect(400, 400, 100, 100)));
        Press(150, 150);
        Move(450, 450);
        Release(450, 450);
        // Released over the box, the card gets no click. The drop is told before the end, while
        // the drag is still on.
        Expect("card down, card begin, card drag, card up, box gets card, card end");
    }

    [Fact]
    public void A_lost_focus_ends_press_and_drag_without_a_click()
    {
        var card = Add<HitArea>("card", Area);
        Probe<PressProbe>(card);
        Probe<ClickProbe>(card);
        Probe<DragProbe>(card);
        Press(150, 150);
        Move(150, 180);
        Told.Clear();
        // Takes effect with the next frame. The release that follows finds no press left and must
        // stay silent.
        Input.CancelAll();
        Frame();
        Expect("card up, card end");
        Release(150, 180);
        Expect("");
    }

    [Fact]
    public void Whatever_is_switched_off_or_destroyed_in_mid_press_hears_no_more()
    {
        var list = Add<HitArea>("list", Area);
        Probe<DragProbe>(list);
        var button = Add<HitArea>("button", new Rect(0, 0, 100, 100), list.Transform);
        Probe<PressProbe>(button);
        Probe<ClickProbe>(button);
        Press(150, 150);
        Told.Clear();
        // The destroyed button hears neither up nor click, while the list can still begin its
        // drag. Switched off in its turn, the list misses both end and "release within".
        EngineObject.Destroy(button.Object);
        Move(150, 180);
        list.Object.Active = false;
        Release(150, 180);
        Expect("list begin, list drag");

        Tap(150, 150);
        Expect("");
        // Silence alone would not show an error that was only logged.
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_mouse_hovers_and_a_finger_does_not()
    {
        Probe<HoverProbe>(Add<HitArea>("area", Area));
        Move(150, 150, finger: 0);
        Expect("area enter");
        Press(150, 150, finger: 0);
        Release(150, 150, finger: 0);
        Move(10, 10, finger: 0);
        // Everything since the last look: press and release brought no exit, as the mouse still
        // hovers, and only moving away did.
        Expect("area exit");

        Press(150, 150, finger: 0);
        Release(150, 150, finger: 0);
        Expect("area enter, area exit");
    }

    [Fact]
    public void Things_that_move_under_a_resting_finger_are_entered_and_left()
    {
        var area = Add<HitArea>("area", Area);
        Probe<HoverProbe>(area);
        Press(150, 150);
        // Shifts the area from 100..300 to 500..700, out from under the finger. No input follows,
        // so the frame itself has to look again at what lies beneath.
        area.RectTransform.AnchoredPosition = new(400, 0);
        Frame();
        Expect("area enter, area exit");
    }

    [Fact]
    public void The_wheel_zooms_only_where_nothing_scrolls()
    {
        Probe<ScrollProbe>(Add<HitArea>("list", Area));
        Move(150, 150, finger: 0);
        Input.Scroll(2);
        Frame();
        Expect("list scroll 2");
        // A wheel step that found a handler must not zoom as well.
        Assert.Equal(0, Input.Pinch);

        Move(10, 10, finger: 0);
        Input.Scroll(1);
        Frame();
        Expect("");
        // One step of the wheel is spread over frames: on a stage 1024 high, Pinch reads 256 after
        // the first and 307.2 after the second.
        Assert.Equal(Screen.Height * 0.25f, Input.Pinch, 0.01f);
        Frame();
        Assert.Equal(Screen.Height * 0.3f, Input.Pinch, 0.01f);
    }

    [Fact]
    public void Two_fingers_press_two_buttons()
    {
        foreach (var name in new[] { "a", "b" })
            Probe<ClickProbe>(Add<HitArea>(name, new Rect(name == "a" ? 0 : 200, 0, 100, 100)));
        // The presses overlap, so each finger must remember its own target for both clicks to
        // come.
        Press(50, 50, 1);
        Press(250, 50, 2);
        Release(50, 50, 1);
        Release(250, 50, 2);
        Expect("a click, b click");
    }

    [Fact]
    public void Events_can_be_handed_on_without_a_finger()
    {
        var card = Add<HitArea>("card", Area);
        Probe<DragProbe>(card);
        Pointer.Send(card.Object, PointerStep.BeginDrag);
        // The card has no ClickProbe, so this goes unheard. The same holds for the switched-off
        // DragProbe and for a null target below, which leaves "begin" as the only line.
        Pointer.Send(card.Object, PointerStep.Click);
        card.Object.Components.OfType<DragProbe>().Single().Enabled = false;
        Pointer.Send(card.Object, PointerStep.Drag);
        Pointer.Send(null, PointerStep.Drag);
        Expect("card begin");
    }

    static void Probe<T>(Graphic on) where T : Component, new() => on.Add<T>();
}

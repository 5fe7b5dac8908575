/*
 * Drags one finger over a swipeable button inside two nested scroll views and checks who reacts:
 * the button's click, its swipe notifier, the inner sideways view or the outer upright one. Each
 * view's content is the parent of what lies inside it. Callbacks write into one list, so their
 * kind, number and order are compared as a single string.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Yarv.Tests;

public sealed class SwipeTests : TouchScreenTest
{
    /// <summary>A button that can be swiped, in a view that scrolls sideways, in one that scrolls up and down.</summary>
    [Theory]
    [InlineData(-100, 10, "swipe", true, true)]
    [InlineData(-40, 10, "", true, true)]
    [InlineData(10, -100, "", false, true)]
    [InlineData(0, 0, "click", false, false)]
    public void A_swipe_reaches_the_views_around(float x, float y, string expected, bool movesInner, bool movesOuter)
    {
        List<string> told = [];
        var outer = View(Canvas, vertical: true);
        var inner = View(outer.Content!, vertical: false);
        var button = Make<YarvButton>(inner.Content!, width: 500, height: 500);
        var notifier = button.Add<UISwipeNotifier>();
        button.OnClick.Add(() => told.Add("click"));
        notifier.OnSwipe += way =>
        {
            // Y grows upwards in what the notifier reports but downwards in the test's places, so
            // a drag of (-100, 10) arrives as (-100, -10).
            Assert.Equal((x, -y), (way.X, way.Y));
            told.Add("swipe");
        };

        var start = new Vector2(250, 250);
        Press(start.X, start.Y);
        // Five equal steps, so that the views see a drag and not a jump: for x = -100 the finger
        // passes 230, 210, 190, 170 and 150.
        for (var i = 1; i <= 5; i++)
            Move(start.X + x * i / 5, start.Y + y * i / 5);
        Release(start.X + x, start.Y + y);
        Assert.Equal(expected, string.Join(",", told));
        Assert.Equal((movesInner, movesOuter), (inner.Content!.AnchoredPosition.X != 0, outer.Content!.AnchoredPosition.Y != 0));
    }

    static ScrollView View(Component parent, bool vertical)
    {
        var view = Make<ScrollView>(parent, width: 500, height: 500);
        (view.Horizontal, view.Vertical) = (!vertical, vertical);
        // Twice the size of the view, which leaves room to scroll.
        view.Content = Box(view, width: 1000, height: 1000);
        return view;
    }
}

/*
 * Checks how a BalloonStack lifts older balloons so that newer ones do not cover them. At builds a
 * balloon from a short text, Update works out the lifts, and the tests read them from
 * UpdateOffsetHeightValue. A balloon 40 high needs 48 with the gap, so an older one that already
 * sits 10 higher is lifted by only 38. Balloons 100 apart merely touch, and neither is lifted.
 */
using System;
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

public sealed class BalloonStackTests : EngineTest
{
    /// <summary>Balloons of 100 × 40, from the oldest to the newest: "x,y", with "!" for one that is closing and shows a lift of 5.</summary>
    [Theory]
    [InlineData("0,0 0,0", "48 0")]
    [InlineData("0,0 0,0 0,0", "96 48 0")]
    [InlineData("0,10 0,0", "38 0")]
    [InlineData("0,0 100,0", "0 0")]
    [InlineData("0,0! 0,0", "5 0")]
    [InlineData("0,0 0,0!", "43 3")]
    public void Older_balloons_rise_above_newer_ones(string places, string lifts)
    {
        var stack = new BalloonStack();
        var balloons = places.Split(' ').Select(At).ToList();
        balloons.ForEach(stack.Add);
        // Adding a balloon again must neither double it nor make it the newest; only Touch does
        // the latter.
        stack.Add(balloons[0]);
        // Takes the least lift the stack asks for, so the result shows the stack's own sums.
        stack.Update((_, least) => least);
        Assert.Equal(lifts, string.Join(' ', balloons.Select(balloon => balloon.UpdateOffsetHeightValue)));
    }

    [Fact]
    public void A_new_message_makes_a_balloon_the_latest()
    {
        var stack = new BalloonStack();
        var (first, second) = (At("0,0"), At("0,0"));
        stack.Add(first);
        stack.Add(second);
        stack.Touch(first);
        // Here a balloon wants at least 20. The touched one is now the newest and gets 20, and the
        // other has to clear it: 20 + 48 = 68.
        stack.Update((balloon, least) => MathF.Max(least, 20 - balloon.Y));
        Assert.Equal((20, 68), (first.UpdateOffsetHeightValue, second.UpdateOffsetHeightValue));
    }

    static EventMessageBalloon At(string place)
    {
        var numbers = place.TrimEnd('!').Split(',').Select(float.Parse).ToArray();
        var rect = MakeRect(new Vector2(numbers[0], numbers[1]), default);
        var balloon = rect.Add<EventMessageBalloon>();
        // The size is that of the background; the balloon's own rectangle stays at zero.
        balloon.BgTransform = MakeRect(default, new Vector2(100, 40));
        if (place.EndsWith('!'))
            (balloon.IsClosedAnimation, balloon.OffsetHeight, balloon.UpdateOffsetHeightValue) = (true, 5, 3);
        return balloon;
    }

    static RectTransform MakeRect(Vector2 place, Vector2 size)
    {
        var rect = new SceneObject("balloon").MakeRect();
        (rect.SizeDelta, rect.LocalPosition) = (size, new Vector3(place, 0));
        return rect;
    }
}

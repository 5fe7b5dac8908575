/*
 * Checks the order in which a panel goes through opening and closing, by the words that ProbePanel
 * writes to its Log. Make creates a panel whose transitions last the given seconds; with 0 they
 * end within the call. The tests call Open, Close and their immediate forms, and a bar in the log
 * marks where frames were let pass.
 */
using System;

namespace Yarv.Tests;

public sealed class PanelLifeTests : PanelTest
{
    [Theory]
    [InlineData(0, "open opened | close begins closed")]
    [InlineData(0.1f, "open | opened | close | begins closed")]
    public void A_panel_tells_each_step_of_its_life_once(float seconds, string expected)
    {
        var panel = Make(seconds);
        panel.Open();
        // The second call must add no word, and so must the second Close.
        panel.Open();
        Pause(panel, seconds);
        panel.Log.Add("|");
        panel.Close();
        panel.Close();
        // With 0.1 seconds "begins" and "closed" come only after the bar, so they belong to later
        // frames and not to the call of Close.
        Pause(panel, seconds);

        Assert.Equal(expected, string.Join(' ', panel.Log));
    }

    [Theory]
    [InlineData("open close", "open opened close")]
    [InlineData("open close open", "open opened close begins closed open")]
    [InlineData("now", "open opened")]
    [InlineData("open now", "open opened")]
    [InlineData("close-now", "close begins closed")]
    [InlineData("open close-now now", "open opened close begins closed open opened")]
    public void A_change_of_mind_ends_the_transition_that_runs(string calls, string expected)
    {
        // No frame passes in this test, so with a second to go no transition ends by itself. In
        // "open close" the word "opened" is there because Close first completes the opening.
        var panel = Make(1);
        foreach (var call in calls.Split(' '))
            if (call == "open")
                panel.Open();
            else if (call == "now")
                panel.OpenImmediate();
            else if (call == "close")
                panel.Close();
            else
                panel.CloseImmediate();

        Assert.Equal(expected, string.Join(' ', panel.Log));
    }

    [Fact]
    public void A_listener_that_fails_keeps_no_panel_from_closing()
    {
        var panel = Make(0);
        panel.OnCompleteOpen = panel.OnBeginClose = panel.OnCompleteClose = () => throw new InvalidOperationException("no");
        panel.Open();
        // The state has to advance although the listener threw.
        Assert.True(panel.IsOpened);
        panel.Close();
        Assert.True(panel.IsClosed);
    }

    [Fact]
    public void Parents_close_along_if_asked_to()
    {
        var (a, b, c) = (Make(0), Make(0), Make(0));
        a.Open();
        b.Open(a);
        c.Open(b);

        c.Close();
        // A plain Close leaves the parent open and the link to it in place.
        Assert.True(b.IsOpened && c.ParentPanel == b);

        c.Open(b);
        c.Close(true);
        // With true the closing climbs from c over b to a, and the link is cleared.
        Assert.True(a.IsClosed && b.IsClosed && c.IsClosed && c.ParentPanel == null);
    }

    static void Pause(ProbePanel panel, float seconds)
    {
        if (seconds == 0)
            return;
        panel.Log.Add("|");
        Frames(10);
    }

    ProbePanel Make(float seconds) => UI.CreatePanelToMain<ProbePanel>(Template<ProbePanel>("Probe", p => p.Seconds = seconds))!;
}

/*
 * Checks that a panel shown on behalf of an owner panel gives back the owner's input lock however
 * the showing ends. The constructor stores the templates and opens the owner. Show then starts a
 * visit that holds the owner's lock and adds to ended when it is over, and AssertOver waits for
 * that and compares the count, the number of panels and the lock. Two further tests follow the
 * order of steps while a panel opens.
 */
using System;
using System.Collections;
using System.Collections.Generic;

namespace Yarv.Tests;

public sealed class PanelVisitTests : PanelTest
{
    /// <summary>
    /// Attribute arguments can't be delegates, so the inline data names an end by its key here. A
    /// new end needs the same words in both places, or the lookup throws.
    /// </summary>
    static readonly Dictionary<string, Action<PanelVisit<ProbePanel>>> Ends = new()
    {
        ["it closes"] = visit => visit.Panel!.Close(),
        ["it is destroyed"] = visit => EngineObject.Destroy(visit.Panel!.Object),
        ["it is given up"] = visit => visit.Cancel(),
        ["the game begins anew"] = _ => EngineObject.Destroy(UIManager.I.Object),
    };

    readonly PanelBase owner;
    int ended;

    public PanelVisitTests()
    {
        // Show asks for a ProbePanel, so "Guest" fits, "Stranger" holds another type of panel and
        // "Empty" is a bundle into which nothing is written.
        Store("Guest", Template<ProbePanel>("Guest"));
        Store("Stranger", Template<PanelTextMessage>("Stranger"));
        ShippedBundles.Add(AssetPath.UI.GetTemplateAssetBundleName("Empty"), new BundleWriter());
        owner = UI.CreatePanelToMain<ProbePanel>(Template<ProbePanel>("Owner"))!;
        owner.Open();
    }

    [Theory]
    [InlineData("it closes")]
    [InlineData("it is destroyed")]
    [InlineData("it is given up")]
    [InlineData("the game begins anew")]
    public void A_panel_that_was_shown_leaves_nothing_locked_when(string itEnds)
    {
        var visit = Show("Guest");
        Until(() => visit.Panel is { IsOpened: true });
        Assert.True(owner.InputLocker.IsLocked);

        Ends[itEnds](visit);

        AssertOver(visit);
    }

    [Theory]
    [InlineData("Empty")]
    [InlineData("Stranger")]
    [InlineData("Guest", true)]
    [InlineData("Guest", false, true)]
    [InlineData("Guest", false, false, true)]
    public void A_panel_that_can_not_be_shown_leaves_nothing_locked(
        string template, bool failsAtSetup = false, bool isGivenUp = false, bool closesAtSetup = false)
    {
        var visit = Show(template, failsAtSetup ? _ => throw new InvalidOperationException("no") : closesAtSetup ? CloseSlowly : null);
        // No frame has passed since Show, so the lock must be held from the call itself, even for
        // a template that will fail.
        Assert.True(owner.InputLocker.IsLocked);
        if (isGivenUp)
            visit.Cancel();

        AssertOver(visit);
    }

    [Fact]
    public void Nothing_opens_for_a_panel_that_has_gone()
    {
        var visit = Show("Guest");
        UI.DestroyPanel(owner);
        AssertOver(visit, panels: 0);
    }

    [Fact]
    public void A_panel_takes_input_again_once_the_other_has_opened()
    {
        var visit = owner.OpenPanel<ProbePanel>(guest => guest.Seconds = 0.2f);
        Until(() => visit.Panel != null);
        Assert.True(owner.InputLocker.IsLocked);

        Until(() => visit.Panel is { IsOpened: true });
        // Unlike the hold that Show adds, this lock goes once the guest is open, while the visit
        // goes on waiting for its end.
        Frame();
        Assert.False(owner.InputLocker.IsLocked);
        Assert.True(visit.Waiting);
    }

    [Fact]
    public void A_panel_is_hidden_until_it_is_ready_to_open()
    {
        var isReady = false;
        var visit = UI.PreparePanel<ProbePanel>(_ => Prepare(), owner, "Guest");
        Until(() => visit.Panel != null);
        Assert.True(visit.Panel!.MyCanvasGroup.Hidden);

        isReady = true;
        Until(() => visit.Panel.IsOpened);
        Assert.False(visit.Panel.MyCanvasGroup.Hidden);

        // Keeps the panel in preparation, one frame at a time, until the test sets the captured
        // isReady.
        IEnumerator Prepare()
        {
            while (!isReady)
                yield return null;
        }
    }

    static void CloseSlowly(ProbePanel guest)
    {
        guest.Seconds = 0.2f;
        guest.Close();
    }

    /// <summary>As the owner shows its panels, but from any template.</summary>
    PanelVisit<ProbePanel> Show(string template, Action<ProbePanel>? setup = null) => UI
        .PreparePanel<ProbePanel>(
            panel =>
            {
                setup?.Invoke(panel);
                return null;
            },
            owner, template)
        .Hold(owner.InputLocker.Hold(owner)).OnEnded(() => ended++);

    void AssertOver(PanelVisit<ProbePanel> visit, int panels = 1)
    {
        Until(() => !visit.Waiting);
        // Five more frames give a second end or a late panel time to appear, so ended must be
        // exactly 1. The one panel left by default is the owner.
        Frames(5);
        Assert.Equal((1, panels, false), (ended, UI.Panels.Count, owner.InputLocker.IsLocked));
    }
}

/*
 * Checks what the panel manager does across several panels: their order, the back key, failed
 * creation and the lock on touches. Make names a panel after its depth, so names in the results
 * can be read as depths. The tests look at the children of the main canvas, at UI.Panels and at
 * the lock of InputManager.
 */
using System;
using System.Linq;

namespace Yarv.Tests;

public sealed class PanelManagerTests : PanelTest
{
    [Fact]
    public void Depth_alone_decides_what_lies_above()
    {
        foreach (var depth in (int[])[10, 5, 20])
            Make(depth);
        Assert.Equal(["5", "10", "20"], UI.MainCanvasTransform.Children.Select(child => child.Name));

        UI.FindPanel("20")!.Depth = 1;
        UI.UpdatePanelPriorityByDepth();
        // The panel keeps the name "20" but now has depth 1, so it comes first.
        Assert.Equal(["20", "5", "10"], UI.MainCanvasTransform.Children.Select(child => child.Name));
    }

    [Theory]
    [InlineData("", "3")]
    [InlineData("locked", "2")]
    [InlineData("hidden", "2")]
    [InlineData("destroyed", "2")]
    public void The_back_key_closes_the_topmost_panel_that_reacts_once_a_press(string third, string closed)
    {
        var panels = Array.ConvertAll([2, 3, 1], Make);
        Array.ForEach(panels, panel => panel.Open());
        if (third == "locked")
            panels[1].InputLocker.Lock();
        else if (third == "hidden")
            panels[1].Object.Active = false;
        else if (third == "destroyed")
            EngineObject.Destroy(panels[1].Object);

        PressBack();

        Assert.Equal([closed], panels.Where(panel => panel.IsClosed).Select(panel => panel.Name));
    }

    [Fact]
    public void A_template_without_the_panel_leaves_nothing_behind()
    {
        Assert.Null(UI.CreatePanelToMain<ProbePanel>(Template<PanelTextMessage>("Other")));
        // The useless instance is gone only after a frame.
        Frame();
        Assert.Empty(UI.MainCanvasTransform.Children);
        Assert.Empty(UI.Panels);
    }

    [Fact]
    public void The_world_takes_no_touches_until_all_panels_that_forbid_it_are_gone()
    {
        var template = Template<PanelTransition>("Cover");
        var (first, second) = (UI.CreatePanelToMain<PanelTransition>(template)!, UI.CreatePanelToMain<PanelTransition>(template)!);
        first.Open();
        second.Open();
        first.Close();
        Assert.True(InputManager.I.IsLocked);

        // The second panel is destroyed without being closed, and its hold on the lock must end
        // all the same.
        EngineObject.Destroy(second.Object);
        Frame();
        Assert.False(InputManager.I.IsLocked);
    }

    ProbePanel Make(int depth) => UI.CreatePanelToMain<ProbePanel>(Template<ProbePanel>(depth.ToString(), p => p.Depth = depth))!;
}

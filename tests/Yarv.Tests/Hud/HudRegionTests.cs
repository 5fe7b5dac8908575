/*
 * Checks that a HUD region rests at 0 while it is wanted and free of holds, and otherwise at its
 * ClosePos, here 200.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class HudRegionTests : EngineTest
{
    [Fact]
    public void A_region_is_in_while_it_is_wanted_and_nobody_keeps_it_out()
    {
        var region = new TweenUI { Root = new SceneObject("region").MakeRect(), ClosePos = new Vector2(0, 200) };
        region.IsWanted = true;
        AssertAt(0);

        var (logo, panel) = (new HudHold(region), new HudHold(region));
        logo.Hold();
        logo.Hold();
        panel.Hold();
        AssertAt(200);
        logo.Dispose();
        // One Dispose undoes both holds of the logo, but the panel's own hold still keeps the
        // region out.
        AssertAt(200);
        region.IsWanted = false;
        panel.Dispose();
        AssertAt(200);
        region.IsWanted = true;
        AssertAt(0);

        void AssertAt(float y)
        {
            // Gives the tween time to finish before the position is read.
            Frames(50);
            Assert.Equal(y, region.Root.AnchoredPosition.Y, 0.01f);
        }
    }
}

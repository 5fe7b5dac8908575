/*
 * Shows an amount of money: Setup stores it and puts the number at 0, then Play unfolds the window
 * and runs the number up while the stage's coins gather.
 */
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Money: the coins fly together while their number runs up.</summary>
public sealed class PanelDevelopingOpenCoin : ResultWindow
{
    const double CountTime = 1;

    [Stored] public Label ItemCount;

    DevelopingResourceLoader resources = null!;
    int money;

    public void Setup(int amount, DevelopingResourceLoader loader)
    {
        (money, resources) = (amount, loader);
        ItemCount.Text = "0";
    }

    public Routine Play() => Run(Steps());

    IEnumerator Steps()
    {
        yield return Unfold(Window);
        var coin = resources.Stage.CoinRenderer.Transform;
        // Started without waiting, so flight and count share the same CountTime; both are awaited
        // before Play ends.
        var flight = Run(ParticleFlight.Gather(resources.Stage.CoinParticle, coin.Position, CountTime));
        yield return CountUp.Run(ItemCount, money, CountTime, () => resources.MedalSound, coin.Parent);
        yield return flight;
    }
}

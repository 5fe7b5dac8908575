using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What came out of a machine. The prizes are the player's already; here they only appear, one after the other.</summary>
public sealed class GachaResults : Component
{
    const double AppearTime = 0.25;
    const double StepTime = 0.12;

    [Stored] public RectTransform PrizeRoot;
    [Stored] public GachaPrize PrizeBase;

    public bool IsOpen => Object.Active;

    /// <summary>Ends when the pictures are there and the prizes begin to appear.</summary>
    public IEnumerator Show(IReadOnlyList<ModelGachaResultItem> results)
    {
        foreach (var old in PrizeRoot.Children.ToArray())
            if (old != PrizeBase.Transform)
                Destroy(old.Object);
        Object.Active = true;
        List<IWaitable> loads = [];
        List<GachaPrize> prizes = [];
        foreach (var result in results)
        {
            var prize = Instantiate(PrizeBase, PrizeRoot);
            prize.Object.Active = true;
            prize.Transform.LocalScale = Vector3.Zero;
            loads.Add(prize.Setup(result));
            prizes.Add(prize);
        }

        yield return loads.ToTaskSet();
        var appearing = new TweenSequence().On(this);
        for (var i = 0; i < prizes.Count; i++)
            appearing.Insert(i * StepTime, prizes[i].Transform.ScaleTo(1, AppearTime).Ease(Ease.OutBack));
    }

    public void Close() => Object.Active = false;
}

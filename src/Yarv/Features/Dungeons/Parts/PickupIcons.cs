/*
 * Stacks one icon per item id on the same spot and shows them in turn. Setup starts Show, which
 * creates the icons one by one through Add and then loops without end. The spin turns and scales
 * the component's own Transform, while IconScale sits on the icons, so neither overwrites the
 * other.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Things that a dungeon is known for, one after the other: each spins away and comes back as the next.</summary>
public sealed class PickupIcons : Component
{
    const double RestTime = 5;
    const double SpinTime = 0.5;
    const float Smallest = 0.1f;

    static readonly Vector3 Spin = new(0, 0, 720);

    /// <summary>How large an icon is shown.</summary>
    [Stored] public float IconScale = 1;

    readonly List<IconButton> icons = [];

    public void Setup(IReadOnlyCollection<int> itemIds) => Run(Show(itemIds));

    IEnumerator Show(IReadOnlyCollection<int> itemIds)
    {
        foreach (var id in itemIds)
            yield return IconButton.CreateIcon(Transform, icon => Add(icon, id));
        // A single icon has nothing to change places with and stays still.
        if (icons.Count < 2)
            yield break;
        for (var shown = 0;;)
        {
            yield return Wait.Seconds(RestTime);
            // The icons are swapped between the two spins, when they are smallest. One turn takes
            // 5 + 0.5 + 0.5 = 6 seconds; with three icons shown runs 0, 1, 2, 0.
            yield return SpinTo(Spin, Smallest, Ease.InCubic);
            icons[shown].Object.Active = false;
            shown = (shown + 1) % icons.Count;
            icons[shown].Object.Active = true;
            yield return SpinTo(-Spin, 1, Ease.OutCubic);
        }
    }

    void Add(IconButton icon, int id)
    {
        var item = ItemRules.CreateGeneralItem(id, 1);
        icon.SetUpIcon(item, IconButtonMode.ResultNonInfo);
        icon.InvisibleName();
        icon.SetClickAction(() => PanelItemDetail.Show(this, item));
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.Transform.LocalScale = new Vector3(IconScale, IconScale, 1);
        // Only the first is visible at the start, so the count has to be read before the icon is
        // added.
        icon.Object.Active = icons.Count == 0;
        icons.Add(icon);
    }

    Tween SpinTo(Vector3 angles, float size, Ease ease) => new TweenSequence()
        .Append(Transform.LocalTurnTo(angles, SpinTime, Turn.Full).Ease(Ease.InOutCubic))
        .Join(Transform.ScaleTo(new Vector3(size, size, 1), SpinTime).Ease(ease))
        .On(this);
}

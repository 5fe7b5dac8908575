/*
 * Copies a hidden label for each hit, lets the caller fill it, then shrinks it into place while it
 * rises, and destroys it.
 */
using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Viewer;

/// <summary>Lets numbers rise and go.</summary>
sealed class NumberPanel : PanelBase, ILabelDamagePanel<Label>
{
    [Stored] public Label Number = null!;

    public void Create(IDamageTarget target, Vector3 position, Action<Label> initAction, bool isImmidiate)
    {
        var number = Instantiate(Number, Transform);
        number.Object.Active = true;
        number.Transform.Position = position;
        initAction(number);
        var rect = (RectTransform)number.Transform;
        number.Transform.ScaleTo(1, 0.15).From(new Vector3(1.6f)).Ease(Ease.OutQuad);
        // The rise starts from the anchored position that the assignment above has produced, so
        // the position must be set first.
        rect.AnchorTo(Axis.Y, rect.AnchoredPosition.Y + 90, 0.9).Ease(Ease.OutQuad).OnComplete(() => Destroy(number.Object));
    }
}

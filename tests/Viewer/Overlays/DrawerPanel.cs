/*
 * Slides its drawer between 0 and -400, which must stay more than the drawer's height, or part
 * would show when closed.
 */
using Engine;
using Yarv;

namespace Viewer;

/// <summary>Comes up from the lower edge.</summary>
sealed class DrawerPanel : PanelBase
{
    [Stored] public RectTransform Drawer = null!;

    protected override Tween CreateOpenTween() => Drawer.AnchorTo(Axis.Y, 0, 0.2).From(-400).Ease(Ease.OutQuad);

    protected override Tween CreateCloseTween() => Drawer.AnchorTo(Axis.Y, -400, 0.2).Ease(Ease.OutQuad);
}

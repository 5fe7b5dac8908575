using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows the buttons to the pages beside the current one, where there are any.</summary>
public sealed class UIScrollPagingGridMoveButton : BehaviourBase
{
    [Stored] public UIScrollPagingGrid Scroll;
    [Stored] public SceneObject PrevButton;
    [Stored] public SceneObject NextButton;

    protected override void OnCreated()
    {
        Scroll.OnChangePage += Follow;
        Follow(Scroll);
    }

    protected override void OnDestroyed() => Scroll.OnChangePage -= Follow;

    void Follow(UIScrollPagingGrid grid) => (PrevButton.Active, NextButton.Active) = (grid.HasPrevPage, grid.HasNextPage);
}

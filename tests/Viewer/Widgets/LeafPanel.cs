/*
 * Connects its parts in the first frame and afterwards only reacts to pages, swipes, drags and
 * pinches. ListExhibits.Leaves has to fill the fields and add the swipe notifiers before that
 * frame, since they are collected just once.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Yarv;

namespace Viewer;

/// <summary>Tells which page is seen, and moves a map along with one finger or two.</summary>
sealed class LeafPanel : PanelBase
{
    const int LeafCount = 4;

    [Stored] public Label Title = null!;
    [Stored] public ScrollSnapSelector Leaves = null!;
    [Stored] public RectTransform Map = null!;
    [Stored] public Scroller Fingers = null!;

    protected override void OnFirstFrame()
    {
        Leaves.Setup(LeafCount, 1);
        Leaves.OnChangeIndex += (page, _) => Title.Text = $"{page + 1}まいめ";
        // The step is divided by the canvas scale: at a scale of 2, a drag of 10 moves the map by
        // 5.
        Fingers.OnDrag = step => Map.AnchoredPosition += step / Canvas.StageScale;
        // A pinch of 300 adds 1 to the scale, which stays between 0.5 and 3.
        Fingers.OnPinch = step => Map.LocalScale = new Vector3(System.Math.Clamp(Map.LocalScale.X + step / 300, 0.5f, 3));
        List<UISwipeNotifier> swipes = [];
        GetAll(Scope.Children, swipes);
        foreach (var swipe in swipes)
            swipe.OnSwipe += way => Title.Text = way.X > 0 ? "右へ" : "左へ";
    }
}

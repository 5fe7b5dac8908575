using System;
using System.Numerics;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>Pulled down far enough, it takes a member out of the deck.</summary>
public sealed class DeckEditDeckReMove : Component, IDrag
{
    /// <summary>Way down in canvas units.</summary>
    const float Length = 170;

    const double ReturnTime = 0.5;

    /// <summary>Comes along with the finger.</summary>
    [Stored] public RectTransform TargetRectTransform;

    [Stored] public UiEvent RemoveFunc = new();

    PanelBase? parentPanel;
    IDisposable? input;
    Vector2 restingPlace;

    /// <summary>Held and not yet far enough down. The screen takes no other input meanwhile.</summary>
    public bool IsDragging => input is not null;

    public void OnBeginDrag(PointerEvent e)
    {
        if (parentPanel == null || parentPanel!.InputLocker.IsLocked)
            return;
        input = parentPanel.InputLocker.Hold(this);
        Tween.Kill(TargetRectTransform);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsDragging)
            return;
        var way = Math.Min((e.Position.Y - e.PressPosition.Y) / Canvas.StageScale, 0);
        TargetRectTransform.AnchoredPosition = restingPlace + new Vector2(0, way);
        if (way >= -Length)
            return;
        LetGo();
        RemoveFunc.Invoke();
    }

    public void OnEndDrag(PointerEvent e) => LetGo();

    protected override void OnCreated()
    {
        parentPanel = Get<PanelBase>(Scope.Parents);
        restingPlace = TargetRectTransform.AnchoredPosition;
    }

    /// <summary>The member whom it belongs to may go while it is held.</summary>
    protected override void OnDisabled() => LetGo();

    void LetGo()
    {
        if (!IsDragging)
            return;
        input!.Dispose();
        input = null;
        TargetRectTransform.AnchorTo(restingPlace, ReturnTime).Ease(Ease.OutQuad).On(TargetRectTransform);
    }
}

using System.Numerics;
using Dravik;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>
/// An item that the player can pull upwards out of its list: a pale copy follows the finger then, and whatever lies under it gets the drop. All
/// other drags scroll the list.
/// </summary>
public abstract class DraggableScrollContentBase : BehaviourBase, IDrag
{
    /// <summary>Way up, in canvas units, before which nothing leaves the list.</summary>
    const float LeastRise = 64;

    const float Spread = 0.018f;
    const float CopySize = 85;

    PanelBase? parentPanel;
    ScrollView? scroll;
    RectTransform? dragRoot;

    /// <summary>The finger has the item, and not its list.</summary>
    public bool IsPulledOut => DragObj != null;

    /// <summary>Null while the item is in its list.</summary>
    protected SceneObject? DragObj { get; private set; }

    /// <summary>The item may leave its list.</summary>
    public bool IsEnableDragObject { get; set; } = true;

    /// <summary>A drag that began here still counts. Drops ask for it.</summary>
    public bool IsDragSurvival { get; private set; }

    bool IsLocked => parentPanel != null && parentPanel.InputLocker.IsLocked;

    /// <param name="list">Scrolls when the item doesn't leave it.</param>
    /// <param name="root">Gets the copy.</param>
    public void SetScroll(ScrollView list, RectTransform root)
    {
        Reset();
        (scroll, dragRoot) = (list, root);
    }

    /// <summary>The rest of the drag has no effect.</summary>
    public void EndDragStatus() => IsDragSurvival = false;

    /// <summary>Takes the copy back; the list scrolls again.</summary>
    public void Reset()
    {
        if (DragObj != null)
            Destroy(DragObj);
        DragObj = null;
        if (scroll != null)
            scroll.Enabled = true;
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        Reset();
        if (IsLocked)
            return;
        IsDragSurvival = true;
        Forward(PointerStep.BeginDrag, e);
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (IsLocked)
            Reset();
        if (IsLocked || !IsDragSurvival)
            return;
        if (DragObj == null && IsOverDragThreshold(e))
        {
            Forward(PointerStep.EndDrag, e);
            if (scroll != null)
                scroll!.Enabled = false;
            DragObj = CreateDragObject();
        }

        if (DragObj == null)
            Forward(PointerStep.Drag, e);
        else
            DragObj!.Transform.LocalPosition = new Vector3(e.PositionIn(DragObj.Transform.Parent!), 0);
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        if (DragObj == null && IsDragSurvival)
            Forward(PointerStep.EndDrag, e);
        Reset();
        IsDragSurvival = false;
    }

    /// <summary>A pale copy that the finger's events pass through.</summary>
    protected virtual SceneObject CreateDragObject()
    {
        var copy = Instantiate(Object, dragRoot);
        var look = copy.Get<AlphaGroup>() is { } present ? present : copy.Add<AlphaGroup>();
        (look.Alpha, look.BlocksPointer) = (0.5f, false);
        var rect = copy.MakeRect();
        rect.Pivot = new Vector2(0.5f);
        rect.LocalScale = new Vector3(CopySize / rect.Size.X);
        return copy;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        parentPanel = Get<PanelBase>(Scope.Parents);
    }

    protected override void OnDisabled()
    {
        Reset();
        base.OnDisabled();
    }

    void Forward(PointerStep step, PointerEvent e)
    {
        if (scroll != null)
            Pointer.Send(scroll.Object, step, e);
    }

    /// <summary>The farther up, the more the finger may stray to a side.</summary>
    bool IsOverDragThreshold(PointerEvent e)
    {
        if (!IsEnableDragObject || scroll == null)
            return false;
        var way = (e.Position - e.PressPosition) / Canvas.StageScale;
        if (way.Y <= LeastRise)
            return false;
        var list = scroll.RectTransform;
        var height = (e.PositionIn(list).Y - list.Rect.Min.Y) / list.Rect.Height;
        return Math.Abs(way.X) < way.Y * way.Y * height * Spread;
    }
}

using System;
using Engine;

namespace Yarv;

/// <summary>Tells of fingers that are drawn over an area. Leaving it ends the stroke, also while the finger is down.</summary>
public sealed class PointerDragHandler : Component, IDrag, IHover
{
    bool isDragging;

    public event Action<PointerEvent>? BeginDrag;

    public event Action<PointerEvent>? Drag;

    public event Action<PointerEvent>? EndDrag;

    public void OnBeginDrag(PointerEvent e)
    {
        isDragging = true;
        BeginDrag?.Invoke(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (isDragging)
            Drag?.Invoke(e);
    }

    public void OnEndDrag(PointerEvent e) => End(e);

    public void OnPointerEnter(PointerEvent e)
    {
    }

    public void OnPointerExit(PointerEvent e) => End(e);

    void End(PointerEvent e)
    {
        if (!isDragging)
            return;
        isDragging = false;
        EndDrag?.Invoke(e);
    }
}

using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A surface that hands every touch to code. Places and steps are stage pixels.</summary>
[Needs(typeof(Image))]
public sealed class DragCollider : BehaviourBase, IPress, IDrag
{
    public Action<Vector2>? PointerDownAction { get; set; }

    /// <summary>Gets each step of the finger.</summary>
    public Action<Vector2>? DragAction { get; set; }

    public Action<Vector2>? PointerUpAction { get; set; }

    /// <summary>Off, touches go through to what lies behind.</summary>
    public bool RaycastTarget
    {
        get => Get<Image>()!.HitTest;
        set => Get<Image>()!.HitTest = value;
    }

    public void OnPointerDown(PointerEvent e) => PointerDownAction?.Invoke(e.Position);

    public void OnPointerUp(PointerEvent e) => PointerUpAction?.Invoke(e.Position);

    public void OnBeginDrag(PointerEvent e)
    {
    }

    public void OnDrag(PointerEvent e) => DragAction?.Invoke(e.Step);

    public void OnEndDrag(PointerEvent e)
    {
    }
}

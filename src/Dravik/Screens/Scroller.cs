using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>A surface, such as that of a map, that tells what one or two fingers do on it. Places and steps are stage pixels.</summary>
public sealed class Scroller : Graphic, IPress, IDrag, IScroll
{
    /// <summary>What a notch of the wheel is worth.</summary>
    const float WheelPinch = 60;

    float? distanceOld;

    public Action<Vector2>? OnPointerDown { get; set; }

    public Action<Vector2>? OnPointerUp { get; set; }

    public Action<Vector2>? OnDrag { get; set; }

    /// <summary>Gets how much farther apart the fingers are than before.</summary>
    public Action<float>? OnPinch { get; set; }

    void IPress.OnPointerDown(PointerEvent e) => OnPointerDown?.Invoke(e.Position);

    void IPress.OnPointerUp(PointerEvent e)
    {
        OnPointerUp?.Invoke(e.Position);
        distanceOld = null;
    }

    void IDrag.OnBeginDrag(PointerEvent e)
    {
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (Input.Touches.Count == 1)
            OnDrag?.Invoke(e.Step);
        if (Input.Touches is not [var one, var other])
            return;
        var distance = Vector2.Distance(one.Position, other.Position);
        if (distanceOld is { } old)
            OnPinch?.Invoke(distance - old);
        distanceOld = distance;
    }

    void IDrag.OnEndDrag(PointerEvent e)
    {
    }

    void IScroll.OnScroll(PointerEvent e) => OnPinch?.Invoke(e.Wheel * WheelPinch);

    protected override void Populate(List<CanvasVertex> into)
    {
    }
}

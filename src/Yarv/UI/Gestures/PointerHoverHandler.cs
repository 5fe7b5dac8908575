using System;
using Engine;

namespace Yarv;

/// <summary>Tells when a pointer comes to its object, and when it leaves.</summary>
public sealed class PointerHoverHandler : Component, IHover
{
    public event Action<PointerEvent>? OnPointerEnter;

    public event Action<PointerEvent>? OnPointerExit;

    void IHover.OnPointerEnter(PointerEvent e) => OnPointerEnter?.Invoke(e);

    void IHover.OnPointerExit(PointerEvent e) => OnPointerExit?.Invoke(e);
}

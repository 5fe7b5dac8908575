using System;
using Engine;

namespace Vistrel;

/// <summary>Lets actions of a graph draw over what the camera on this object has drawn.</summary>
public sealed class GuiPassProxy : Component
{
    public event Action? Stepped;

    protected override void OnAfterRender() => Stepped?.Invoke();
}

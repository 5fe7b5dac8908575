using System;
using Engine;

namespace Vistrel;

/// <summary>Lets actions of a graph come after all that has moved in a frame.</summary>
public sealed class LateStepProxy : Component
{
    public event Action? Stepped;

    protected override void OnLateFrame() => Stepped?.Invoke();
}

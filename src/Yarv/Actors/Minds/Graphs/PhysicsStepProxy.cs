using System;
using Engine;

namespace Vistrel;

/// <summary>Lets actions of a graph follow the steps of physics.</summary>
public sealed class PhysicsStepProxy : Component
{
    public event Action? Stepped;

    protected override void OnTick() => Stepped?.Invoke();
}

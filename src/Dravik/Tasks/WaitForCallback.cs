using System;
using Engine;

namespace Dravik;

/// <summary>Starts something at once and waits until that calls back.</summary>
public sealed class WaitForCallback : IWaitable
{
    /// <param name="task">Gets the action that ends the waiting.</param>
    public WaitForCallback(Action<Action> task) => task(() => Waiting = false);

    public bool Waiting { get; private set; } = true;
}

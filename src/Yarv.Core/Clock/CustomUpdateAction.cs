using System;
using Engine;

namespace Yarv;

/// <summary>Who wants to be called each second, and how. Without an owner it is about to go.</summary>
sealed class CustomUpdateAction(EngineObject owner, Action action)
{
    public EngineObject? Owner { get; set; } = owner;

    public Action Action { get; set; } = action;
}

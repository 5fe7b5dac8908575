using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Gives a placed copy of a graph other values to begin with.</summary>
public sealed class OverrideVariables : Component
{
    [Stored] public VistrelBehaviour Behaviour;

    /// <summary>By their names. Those that the graph doesn't have are left out.</summary>
    [Stored] public List<FsmVariable> SetVariables = [];

    protected override void OnFirstFrame()
    {
        if (!Behaviour.Prepare())
            return;
        foreach (var value in SetVariables)
            if (Behaviour.StateMachine.GetVariable(value.Name) is { } variable)
                variable.SetValue(value);
    }
}

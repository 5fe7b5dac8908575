using System.Collections.Generic;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>A mind while it is written: its states, the ways between them, and the variables that all minds share with the room.</summary>
class MindPlan(string name)
{
    readonly List<Node> nodes = [];

    public FsmLong Target { get; } = new() { Name = VistrelDataManager.TargetSyncID };

    public FsmInt Number { get; } = new() { Name = VistrelDataManager.ActionInt };

    public FsmBool Flag { get; } = new() { Name = VistrelDataManager.ActionFlg };

    /// <summary>Seconds until the next attack.</summary>
    public FsmInt Rest { get; } = new() { Name = "Rest" };

    /// <summary>Others that belong to the kind.</summary>
    public List<FsmVariable> Own { get; } = [];

    public State State(string state, params List<StateAction> actions)
    {
        var made = new State { Name = state, Actions = actions };
        nodes.Add(made);
        return made;
    }

    /// <summary>Runs beside whatever state is active, and may lead away from it.</summary>
    public AnyState Always()
    {
        var any = new AnyState { Name = "Always" };
        nodes.Add(any);
        return any;
    }

    /// <param name="when">All have to hold.</param>
    public MindPlan Lead(Node from, Node to, params List<Condition> when)
    {
        from.Transitions.Add(new Transition { ToNode = to, Conditions = when });
        return this;
    }

    public VistrelAsset Write() => new()
    {
        Name = name, Root = new StateMachine { Name = name, Nodes = nodes, Variables = [Target, Number, Flag, Rest, .. Own] },
    };
}

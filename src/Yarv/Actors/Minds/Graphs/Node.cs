using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel;

/// <summary>
/// A step of a mind. Nodes, transitions, actions and variables are plain records: the engine's store writes and copies a graph as a whole,
/// so whoever refers to the same record before, still does so in the copy.
/// </summary>
public abstract class Node
{
    /// <summary>Other clients are told the active node by its name.</summary>
    [Stored] public string Name = "";

    [Stored] public bool IsStartNode;

    /// <summary>Where a node without a way on leads to.</summary>
    [Stored] public bool IsReturnWaitNode;

    [Stored] public bool IsInitNode;
    [Stored] public bool IsDamageNode;
    [Stored] public bool IsDeathNode;
    [Stored] public bool IsDamageReactionNode;
    [Stored] public bool IsWaitNode;

    /// <summary>Holds settings that are read from the graph before it runs.</summary>
    [Stored] public bool IsSettingNode;

    /// <summary>Every client runs the node by itself, whoever owns the character.</summary>
    [Stored] public bool IsNoSync;

    /// <summary>While the node is active, the any-state is not asked.</summary>
    [Stored] public bool IsThroughAnayState;

    /// <summary>The first one that may fire does.</summary>
    [Stored] public List<Transition> Transitions = [];

    /// <summary>The machine that holds the node; null for the root.</summary>
    public StateMachine? Parent { get; private set; }

    /// <summary>What runs the graph. None before it is bound.</summary>
    public VistrelBehaviour Owner { get; private set; } = null!;

    /// <summary>Where the node leads to when it has no way on. Each exit sets it back.</summary>
    public VistrelStateTrigger Trigger { get; set; }

    public bool IsEntered { get; private set; }

    public virtual void OnEnter()
    {
        IsEntered = true;
        foreach (var transition in Transitions)
            transition.OnEnter(this);
    }

    public virtual void OnUpdate()
    {
    }

    public virtual void OnExit()
    {
        Trigger = VistrelStateTrigger.ReturnWait;
        IsEntered = false;
        foreach (var transition in Transitions)
            transition.OnExit();
    }

    /// <summary>Whether a node without a way on may be left.</summary>
    public virtual bool OnSetReturn() => true;

    /// <summary>Where the transitions lead to now, those of the enclosing machines first; null to stay.</summary>
    public Node? ValidateTransitions()
    {
        if (Parent?.ValidateTransitions() is { } outside)
            return outside;
        foreach (var transition in Transitions)
            if (transition.Validate())
                return transition.ToNode;
        return null;
    }

    internal virtual void Bind(VistrelBehaviour owner, StateMachine? parent) => (Owner, Parent) = (owner, parent);
}

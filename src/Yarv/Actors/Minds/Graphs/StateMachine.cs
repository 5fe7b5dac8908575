using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel;

/// <summary>Nodes of which one is active. A machine can be a node of another; the outermost holds the graph's variables.</summary>
public sealed class StateMachine : Node
{
    /// <summary>Set to the object that carries the graph.</summary>
    public const string OwnerName = "Owner";

    /// <summary>Set to the character whose mind this is; to the player's in an event.</summary>
    public const string OwnerCharacterName = "OwnerCharacter";

    /// <summary>An enemy with this graph looks for nobody.</summary>
    [Stored] public bool NonActiveFlg;

    /// <summary>Only the root's count.</summary>
    [Stored] public List<FsmVariable> Variables = [];

    [Stored] public List<Node> Nodes = [];

    /// <summary>The machine's node of that name, or one of the machines within it.</summary>
    public Node? GetNode(string nodeName)
    {
        foreach (var node in Nodes)
            if (node.Name == nodeName)
                return node;
        foreach (var node in Nodes)
            if ((node as StateMachine)?.GetNode(nodeName) is { } inner)
                return inner;
        return null;
    }

    public Node? GetStartNode() => Nodes.Find(static n => n.IsStartNode);

    public Node? GetSettingNode() => Nodes.Find(static n => n.IsSettingNode);

    /// <summary>One that leads nowhere doesn't count.</summary>
    public AnyState? GetAnyState() => Nodes.Find(static n => n is AnyState) is AnyState { Transitions.Count: > 0 } state ? state : null;

    public FsmVariable? GetVariable(string name)
    {
        foreach (var variable in Variables)
            if (variable.Name == name)
                return variable;
        return null;
    }

    /// <summary>False if the graph had no variable for it. One is added then, unless the value is none.</summary>
    public bool SetVariable(string name, object? value)
    {
        foreach (var variable in Variables)
            if (variable.Name == name && variable.Accepts(value))
            {
                variable.SetValue(value);
                return true;
            }

        if (!value.IsNone() && FsmVariable.For(value) is { } added)
        {
            added.Name = name;
            added.SetValue(value);
            Variables.Add(added);
        }

        return false;
    }

    /// <summary>Sets back what the room shares. An enemy from the pool begins anew with it.</summary>
    public void InitVariable()
    {
        foreach (var variable in Variables)
            if (variable.Name == VistrelDataManager.TargetSyncID || variable.Name == VistrelDataManager.ActionInt
                || variable.Name == VistrelDataManager.ActionFlg)
                variable.Init();
    }

    /// <summary>Leads on to the start node, which is entered with the runner's next step.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.Enter(this);
    }

    internal override void Bind(VistrelBehaviour owner, StateMachine? parent)
    {
        base.Bind(owner, parent);
        foreach (var node in Nodes)
            node.Bind(owner, this);
    }
}

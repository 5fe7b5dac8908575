using System;
using Dravik;
using Engine;
using Vistrel;

namespace Yarv;

/// <summary>Runs a graph: each frame it lets the active node act and follows the first transition that fires.</summary>
[UpdateOrder(UpdateOrders.VistrelBehaviour)]
public sealed class VistrelBehaviour : BehaviourBase
{
    /// <summary>So many jumps out of each other lead nowhere: the graph runs in a circle.</summary>
    const int MostJumps = 16;

    /// <summary>For an object that brings its graph along. Minds get theirs from <see cref="FsmUtility.AddBehaviour"/>.</summary>
    [Stored] public VistrelAsset? Graph;

    /// <summary>That graph runs as soon as the object is there.</summary>
    [Stored] public bool EnableOnStart = true;

    /// <summary>Tells the graphs of one object apart.</summary>
    [Stored] public int Group;

    readonly Node?[] specialNodes = new Node?[Enum.GetValues<VistrelStateTrigger>().Length];
    Node? startNode;
    AnyState? anyState;
    bool isValidateLocked;
    int jumps;

    /// <summary>Hears of what the graph tells: the name of an event and its parameter.</summary>
    public event Action<string, object?>? OnReceiveEvent;

    /// <summary>The runner's own copy of the graph.</summary>
    public StateMachine StateMachine { get; private set; } = null!;

    /// <summary>Whose mind it is; none for that of a thing.</summary>
    public Character OwnerCharacter { get; private set; } = null!;

    public Node? ActiveNode { get; private set; }

    /// <summary>The graph's number among the minds.</summary>
    public int AiId { get; set; }

    public bool IsDisabled { get; private set; } = true;

    /// <summary>A node without a way on leads back to the graph's key nodes. Else it stays.</summary>
    public bool IsReturn { get; set; }

    /// <summary>Goes on where the graph was stopped.</summary>
    public void Enable() => IsDisabled = false;

    public void Disable() => IsDisabled = true;

    /// <summary>While it is locked, only nodes that every client runs by itself are left, and only for others of their kind.</summary>
    public void SwitchValidate(bool isLocked) => isValidateLocked = isLocked;

    /// <summary>Jumps to the special node of that kind, or to the start, and lets it act at once.</summary>
    public void SetTriggerState(VistrelStateTrigger trigger)
    {
        if ((specialNodes[(int)trigger] ?? startNode) is not { } node)
            return;
        if (jumps >= MostJumps)
        {
            Log.Error($"The graph {StateMachine.Name} jumps to {node.Name} without end. It stays there.");
            return;
        }

        jumps++;
        try
        {
            SetNode(node);
            if (ActiveNode == node)
                node.OnUpdate();
        }
        finally
        {
            jumps--;
        }
    }

    /// <summary>Follows another client, which is in the node of that name. Nodes that every client runs by itself don't follow.</summary>
    public void SetNode(string nodeName)
    {
        if (StateMachine.GetNode(nodeName) is { } node && !(node.IsNoSync && CheckNoSyncNode()))
            SetNode(node);
    }

    public void SetNode(Node node)
    {
        ActiveNode?.OnExit();
        ActiveNode = node;
        if (anyState is not null && anyState.Parent != node.Parent)
        {
            anyState.OnExit();
            anyState = node.Parent?.GetAnyState();
            anyState?.OnEnter();
        }

        node.OnEnter();
    }

    /// <summary>The active node is one that every client runs by itself.</summary>
    public bool CheckNoSyncNode() => ActiveNode is { IsNoSync: true };

    public void SendEvent(string eventName, object? parameter) => OnReceiveEvent?.Invoke(eventName, parameter);

    /// <summary>The runner has a graph, if need be the one that its object brings along.</summary>
    internal bool Prepare()
    {
        if (StateMachine is null && Graph != null)
            Setup(Graph.Root);
        return StateMachine is not null;
    }

    /// <summary>Takes a copy of the graph and stands at its beginning.</summary>
    internal void Setup(StateMachine graph)
    {
        StateMachine = StoredType.Copy(graph, GlobalVariables.FindSharedBy(graph.Variables));
        StateMachine.Bind(this, null);
        StateMachine.SetVariable(StateMachine.OwnerName, Object);
        OwnerCharacter = FindCharacter()!;
        StateMachine.SetVariable(StateMachine.OwnerCharacterName, OwnerCharacter);

        Array.Clear(specialNodes);
        foreach (var node in StateMachine.Nodes)
            Keep(node);
        ActiveNode = startNode = StateMachine.Nodes.FindLast(static n => n.IsStartNode);
        anyState = StateMachine.GetAnyState();
    }

    /// <summary>A machine within the graph was entered.</summary>
    internal void Enter(StateMachine machine) => (ActiveNode, anyState) = (machine.GetStartNode(), machine.GetAnyState());

    protected override void OnFirstFrame()
    {
        if (Graph != null && EnableOnStart && Prepare())
            Enable();
    }

    /// <summary>What a graph does in a frame. Whoever is in a hurry lets one that is disabled take steps of its own.</summary>
    internal void Step()
    {
        while (ActiveNode is { IsEntered: false } next)
            next.OnEnter();
        if (ActiveNode is { } active)
        {
            active.OnUpdate();
            if (ActiveNode == active)
                Evaluate(active);
        }

        if (anyState is { } any)
            UpdateAnyState(any);
    }

    protected override void OnFrame()
    {
        if (!IsDisabled)
            Step();
    }

    /// <summary>An event's graph belongs to the player's character.</summary>
    Character? FindCharacter() =>
        Transform.Parent != null && Transform.Parent.Object.Get<EventManager>() != null ? UserManager.I.MyUser.MainChara : Get<Character>();

    void Keep(Node node)
    {
        if (node.IsReturnWaitNode)
            specialNodes[(int)VistrelStateTrigger.ReturnWait] = node;
        if (node.IsInitNode)
            specialNodes[(int)VistrelStateTrigger.Init] = node;
        if (node.IsDamageNode)
            specialNodes[(int)VistrelStateTrigger.Damage] = node;
        if (node.IsDeathNode)
            specialNodes[(int)VistrelStateTrigger.Death] = node;
        if (node.IsDamageReactionNode)
            specialNodes[(int)VistrelStateTrigger.DamageReaction] = node;
        if (node.IsWaitNode)
            specialNodes[(int)VistrelStateTrigger.WaitState] = node;
    }

    void UpdateAnyState(AnyState any)
    {
        if (!any.IsEntered)
            any.OnEnter();
        if (ActiveNode is { IsThroughAnayState: true })
            return;
        any.OnUpdate();
        if (anyState == any)
            Follow(any);
    }

    void Evaluate(Node node)
    {
        if (isValidateLocked && !node.IsNoSync)
            return;
        var isLeaf = node.Transitions.Count == 0 && !node.IsStartNode && !node.IsDeathNode;
        if (isLeaf && IsReturn && node.OnSetReturn())
            SetTriggerState(node.Trigger);
        else
            Follow(node);
    }

    void Follow(Node node)
    {
        if (isValidateLocked && !node.IsNoSync || node.ValidateTransitions() is not { } next)
            return;
        if (!isValidateLocked || next.IsNoSync || !CheckNoSyncNode())
            SetNode(next);
    }
}

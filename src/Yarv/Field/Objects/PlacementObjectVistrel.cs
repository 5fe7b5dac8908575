using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A thing whose behaviour is a graph, which is loaded when the field stands. Each state of the thing leads the graph to the node of its name.
/// The player's own character becomes the thing's target while it is inside.
/// </summary>
public abstract class PlacementObjectVistrel : PlacementObject
{
    readonly AssetHolder<VistrelAsset> graph = new();
    VistrelBehaviour? runner;

    /// <summary>None until the graph has been loaded.</summary>
    public VistrelBehaviour? MyVistrel => runner == null ? null : runner;

    /// <summary>The graph's own variables, for each name of <see cref="KeyList"/> that it has.</summary>
    public Dictionary<string, FsmVariable> Variables { get; } = [];

    public override int IntParamNum => base.IntParamNum + 1;

    /// <summary>The graph runs and knows what it needs to know.</summary>
    protected bool IsSetupVistrel { get; private set; }

    /// <summary>Names of variables that the kind writes.</summary>
    protected virtual IReadOnlyList<string> KeyList => [];

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        SetupRequestEvent(SaveData!.Read<PlacementObjectVistrelParams>().Graph);
    }

    /// <summary>Loads the graph of that number, which takes the place of another.</summary>
    public void SetupRequestEvent(int id)
    {
        DropGraph();
        graph.Load(AssetPath.PlacementObjectState.Of(id), Begin);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        FollowState();
    }

    public override void FinalForCache()
    {
        DropGraph();
        TargetController.SetTarget(null);
        base.FinalForCache();
    }

    /// <summary>The graph has been loaded. Kinds tell it here what never changes.</summary>
    protected virtual void InitializeVariable() => IsSetupVistrel = true;

    /// <summary>Leads the graph to the node of the present state, if it has one.</summary>
    protected void FollowState()
    {
        if (MyVistrel.Alive() is { } running && running.StateMachine.GetNode(MyState.ToString()) is { } node && node != running.ActiveNode)
            running.SetNode(node);
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnTouchEvent(Collider2D coll) => TargetController.SetTarget(coll.OwnCharacter());

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll)
    {
        if (TargetController.TryGetTargetObject(out var target) && ReferenceEquals(target, coll.OwnCharacter()))
            TargetController.SetTarget(null);
    }

    protected override void OnDestroyed()
    {
        DropGraph();
        base.OnDestroyed();
    }

    void Begin(VistrelAsset loaded)
    {
        runner = FsmUtility.AddBehaviour(Object, loaded.Root);
        foreach (var name in KeyList)
            if (runner.StateMachine.GetVariable(name) is { } variable)
                Variables[name] = variable;
        InitializeVariable();
        FollowState();
    }

    void DropGraph()
    {
        graph.Release();
        if (runner != null)
            DestroyNow(runner);
        runner = null;
        Variables.Clear();
        IsSetupVistrel = false;
    }
}

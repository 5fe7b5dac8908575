using Vistrel;
using Vistrel.Actions.YarvPlacementObject;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// How lock areas close and open. Who is caught closes the area for everybody; each client then moves the blinds by itself, also one that
/// comes in the middle of the fight.
/// </summary>
static class LockGraphs
{
    /// <summary>Open again once all who were called are beaten.</summary>
    public const int Fight = 9101;

    /// <summary>As <see cref="Fight"/>, and unlocks the doors of <see cref="SwitchGraphs.Gate"/> if nobody has.</summary>
    public const int LastFight = 9102;

    public static void AddTo(WorldBuilder world)
    {
        world.AddGraph(Fight, Graph());
        world.AddGraph(LastFight, ThenUnlocking(Graph(), new() { Value = SwitchGraphs.Gate }));
    }

    static StateMachine ThenUnlocking(StateMachine graph, FsmInt doors)
    {
        var unlocked = new State
        {
            Name = "Unlocked", Actions = [new ChangeStateObjects { TargetEventId = doors, State = PlacementObjectState.Active }],
        };
        var open = graph.Nodes[^1];
        open.LeadTo(unlocked, new IsStateCompareObject { TargetEventId = doors, State = PlacementObjectState.Wait });
        graph.Nodes.Add(unlocked);
        return graph;
    }

    static StateMachine Graph()
    {
        var (own, target) = (new FsmSceneObject { Name = StateMachine.OwnerName }, new FsmSceneObject { Name = "TargetObject" });
        var (doors, crowd) = (new FsmInt { Name = "DoorEventId" }, new FsmInt { Name = "GeneratorEventId" });

        var quiet = new State { Name = "Wait", IsStartNode = true };
        var caught = new State { Name = "Caught", Actions = [new ChangeState { SceneObject = own, State = PlacementObjectState.Active }] };
        var shut = new State { Name = "Active", Actions = [new ChangeStateObjects { TargetEventId = doors, State = PlacementObjectState.Active }] };
        var won = new State { Name = "Won", Actions = [new ChangeState { SceneObject = own, State = PlacementObjectState.Completed }] };
        var open = new State { Name = "Completed", Actions = [new ChangeStateObjects { TargetEventId = doors, State = PlacementObjectState.Completed }] };

        quiet.LeadTo(open, IsIn(PlacementObjectState.Completed));
        quiet.LeadTo(shut, IsIn(PlacementObjectState.Active));
        quiet.LeadTo(caught, new IsSceneObjectNull { Variable = target, Expected = new() { Value = false } });
        caught.LeadTo(shut, IsIn(PlacementObjectState.Active));
        shut.LeadTo(open, IsIn(PlacementObjectState.Completed));
        shut.LeadTo(won, new IsStateCompareObject { TargetEventId = crowd, State = PlacementObjectState.Completed });
        won.LeadTo(open, IsIn(PlacementObjectState.Completed));
        return new StateMachine { Name = "Lock", Nodes = [quiet, caught, shut, won, open], Variables = [own, target, doors, crowd] };

        IsStateCompare IsIn(PlacementObjectState state) => new() { Variable = own, State = state };
    }
}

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

    public static void AddTo(WorldBuilder world) => world.Add(
        AssetPath.PlacementObjectState.GetAssetBundleName(Fight), AssetPath.PlacementObjectState.GetAssetName(Fight),
        new VistrelAsset { Name = $"{Fight:D8}", Root = Graph() });

    static StateMachine Graph()
    {
        var (own, target) = (new FsmSceneObject { Name = StateMachine.OwnerName }, new FsmSceneObject { Name = "TargetObject" });
        var (doors, crowd) = (new FsmInt { Name = "DoorEventId" }, new FsmInt { Name = "GeneratorEventId" });

        var quiet = new State { Name = "Wait", IsStartNode = true };
        var caught = new State { Name = "Caught", Actions = [new ChangeState { SceneObject = own, State = PlacementObjectState.Active }] };
        var shut = new State { Name = "Active", Actions = [new ChangeStateObjects { TargetEventId = doors, State = PlacementObjectState.Active }] };
        var won = new State { Name = "Won", Actions = [new ChangeState { SceneObject = own, State = PlacementObjectState.Completed }] };
        var open = new State { Name = "Completed", Actions = [new ChangeStateObjects { TargetEventId = doors, State = PlacementObjectState.Completed }] };

        Lead(quiet, open, IsIn(PlacementObjectState.Completed));
        Lead(quiet, shut, IsIn(PlacementObjectState.Active));
        Lead(quiet, caught, new IsSceneObjectNull { Variable = target, Expected = new() { Value = false } });
        Lead(caught, shut, IsIn(PlacementObjectState.Active));
        Lead(shut, open, IsIn(PlacementObjectState.Completed));
        Lead(shut, won, new IsStateCompareObject { TargetEventId = crowd, State = PlacementObjectState.Completed });
        Lead(won, open, IsIn(PlacementObjectState.Completed));
        return new StateMachine { Name = "Lock", Nodes = [quiet, caught, shut, won, open], Variables = [own, target, doors, crowd] };

        IsStateCompare IsIn(PlacementObjectState state) => new() { Variable = own, State = state };
    }

    static void Lead(Node from, Node to, Condition when) => from.Transitions.Add(new Transition { ToNode = to, Conditions = [when] });
}

using Engine;
using Yarv;

namespace Vistrel.Actions.YarvPlacementObject;

/// <summary>Changes all things with an event id, and tells the room.</summary>
public sealed class ChangeStateObjects : StateAction
{
    [Stored] public FsmInt TargetEventId = new();
    [Stored] public PlacementObjectState State;

    protected override void OnEnter()
    {
        foreach (var thing in PlacementObjectManager.I.FindPlacementObjects(TargetEventId.Value))
            thing.ChangeState(State, true);
        Finish();
    }
}

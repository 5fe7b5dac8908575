/*
 * Passes State and SendParam to the placed thing that the base class found, just before the action
 * finishes.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvPlacementObject;

public sealed class ChangeState : PlacementObjectAction
{
    [Stored] public PlacementObjectState State;

    /// <summary>The room is told.</summary>
    [Stored] public FsmBool SendParam = new() { Value = true };

    protected override void Act(PlacementObject thing) => thing.ChangeState(State, SendParam.Value);
}

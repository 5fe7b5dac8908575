using Yarv;

namespace Vistrel.Actions.YarvPlacementObject;

/// <summary>Tells the room how the thing is.</summary>
public sealed class SendState : PlacementObjectAction
{
    protected override void Act(PlacementObject thing) => thing.SendParamater();
}

using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>All things with an event id are in that state. Where there are none, they aren't.</summary>
public sealed class IsStateCompareObject : Condition
{
    [Stored] public FsmInt TargetEventId = new();
    [Stored] public PlacementObjectState State;
    [Stored] public FsmBool Expected = new() { Value = true };

    PlacementObject[] objects = [];

    public override bool Validate() => (objects.Length > 0 && System.Array.TrueForAll(objects, thing => thing.MyState == State)) == Expected.Value;

    protected override void OnEnter() => objects = PlacementObjectManager.I.FindPlacementObjects(TargetEventId.Value);
}

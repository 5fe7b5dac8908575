/*
 * Reads the placement object on the variable's scene object and compares its state with State.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A thing of the field is in that state.</summary>
public sealed class IsStateCompare : Condition
{
    [Stored] public FsmSceneObject Variable = new();
    [Stored] public PlacementObjectState State;
    [Stored] public FsmBool Expected = new() { Value = true };

    /// <summary>
    /// Expected turns round only the state comparison; a missing object fails either way.
    /// </summary>
    public override bool Validate() =>
        Variable.Value != null && Variable.Value!.Get<PlacementObject>() is { } thing && thing.MyState == State == Expected.Value;
}

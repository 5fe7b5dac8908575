/*
 * Takes id 0 as nobody and compares that finding with Expected, so true asks for an unset id.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The variable names nobody, or somebody.</summary>
public sealed class IsNullCharacter : Condition
{
    [Stored] public FsmLong CharaID = new();
    [Stored] public FsmBool Expected = new();

    public override bool Validate() => CharaID.Value == 0 == Expected.Value;
}

using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A text has another one in it, or hasn't.</summary>
public sealed class ContainsString : Condition
{
    [Stored] public FsmString First = new();
    [Stored] public FsmString Second = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => First.Value!.Contains(Second.Value!) == Expected.Value;
}

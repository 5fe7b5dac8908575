using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Adds to a variable, once for each visit of the state.</summary>
public sealed class AddInt : StateAction
{
    [Stored] public FsmInt Variable = new();
    [Stored] public FsmInt Add = new();

    protected override void OnEnter() => Variable.Value += Add.Value;
}

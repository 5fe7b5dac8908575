using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Writes a value into a variable of the graph, once or as long as the state lasts.</summary>
public sealed class SetBool : StateAction
{
    [Stored] public FsmBool Variable = new();
    [Stored] public FsmBool Value = new();
    [Stored] public bool EveryFrame;

    public override void OnUpdate() => Variable.Value = Value.Value;

    protected override void OnEnter()
    {
        OnUpdate();
        if (!EveryFrame)
            Finish();
    }
}

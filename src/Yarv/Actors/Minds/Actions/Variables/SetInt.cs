using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <inheritdoc cref="SetBool"/>
public sealed class SetInt : StateAction
{
    [Stored] public FsmInt Variable = new();
    [Stored] public FsmInt Value = new();
    [Stored] public bool EveryFrame;

    public override void OnUpdate() => Variable.Value = Value.Value;

    protected override void OnEnter()
    {
        OnUpdate();
        if (!EveryFrame)
            Finish();
    }
}

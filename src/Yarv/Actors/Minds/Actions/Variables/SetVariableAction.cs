using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Gives a variable of the graph a value, or that of another one.</summary>
public abstract class SetVariableAction<T> : ValueAction where T : FsmVariable, new()
{
    [Stored] public T Variable = new();
    [Stored] public T Value = new();

    protected sealed override void Write() => Variable.SetValue(Value);
}

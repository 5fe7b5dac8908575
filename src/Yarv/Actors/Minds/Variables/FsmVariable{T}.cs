/*
 * Typed storage behind the untyped calls of the base: each way of writing ends in the Value
 * setter, which stores first and then tells, so listeners read the new value.
 */
using Engine;

namespace Yarv;

public abstract class FsmVariable<T> : FsmVariable
{
    /// <summary>In the graph as it is stored: what it begins with.</summary>
    [Stored]
    public T? Value
    {
        get;
        set
        {
            field = value;
            Tell();
        }
    }

    /// <summary>
    /// Null passes for string but not for int, whose default is 0.
    /// </summary>
    public override bool Accepts(object? value) => value is T || value is null && default(T) is null;

    public override void SetValue(object? value) => Value = (T?)value;

    public override void SetValue(FsmVariable source)
    {
        // The same kind is copied without boxing; another goes through the cast, which throws for
        // a long into an int.
        if (source is FsmVariable<T> same)
            Value = same.Value;
        else
            SetValue(source.GetValue());
    }

    public override object? GetValue() => Value;

    public override void Init() => Value = default;
}

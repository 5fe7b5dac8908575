/*
 * Holds an array by reference, so a variable set from another shares its array.
 */
namespace Yarv;

/// <summary>Lives only while the graph runs: nothing of it is stored.</summary>
public sealed class FsmArray : FsmVariable
{
    public object[] Value
    {
        get;
        set
        {
            // Writing an element in place doesn't come through here, so listeners hear only of a
            // replaced array.
            field = value;
            Tell();
        }
    } = [];

    public override bool Accepts(object? value) => value is object[];

    public override void SetValue(object? value) => Value = (object[])value!;

    public override void SetValue(FsmVariable source) => SetValue(source.GetValue());

    public override object GetValue() => Value;

    public override void Init() => Value = [];
}

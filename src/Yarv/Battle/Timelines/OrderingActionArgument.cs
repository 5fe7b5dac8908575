using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>An argument of a method that timelines call. They write its value as a text.</summary>
public sealed class OrderingActionArgument
{
    [Stored] public Type ArgType;
    [Stored] public string DefaultValue = "";

    /// <summary>Null for a text that isn't such a value.</summary>
    public object? GetValueObject(string argText)
    {
        var text = argText.Length > 0 ? argText : DefaultValue;
        return ArgType switch
        {
            Type.String => text,
            Type.Bool => bool.TryParse(text, out var value) && value,
            Type.Int => int.TryParse(text, out var value) ? value : null,
            Type.Float => float.TryParse(text, out var value) ? value : null,
            Type.Vector3 => Vector(text),
            _ => null,
        };
    }

    static object? Vector(string text) =>
        text.Split(',') is [var x, var y, var z]
            && float.TryParse(x, out var a) && float.TryParse(y, out var b) && float.TryParse(z, out var c)
            ? new Vector3(a, b, c)
            : null;

    public enum Type
    {
        String,
        Bool,
        Int,
        Float,
        Vector3,
    }
}

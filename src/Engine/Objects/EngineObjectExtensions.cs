using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class EngineObjectExtensions
{
    /// <summary>Null or destroyed: the test for references that are held as an interface.</summary>
    public static bool IsNone([NotNullWhen(false)] this object? reference) =>
        reference is null || reference is EngineObject { Destroyed: true };

    /// <summary>The object, or null if it has been destroyed: after this, ?. and ?? and "is { }" say what they seem to say.</summary>
    public static T? Alive<T>(this T? target) where T : EngineObject => target == null ? null : target;
}

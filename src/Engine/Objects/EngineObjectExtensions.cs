using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class EngineObjectExtensions
{
    /// <summary>Null or destroyed: the test for references that are held as an interface.</summary>
    public static bool IsNone([NotNullWhen(false)] this object? reference) =>
        reference is null || reference is EngineObject { Destroyed: true };
}

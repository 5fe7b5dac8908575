using System;
using System.Collections.Concurrent;
using System.IO;

namespace Engine;

/// <summary>Names of classes in stored content.</summary>
static class TypeNames
{
    static readonly ConcurrentDictionary<string, Type?> Known = [];

    public static string Of(Type type) => $"{type.FullName}, {type.Assembly.GetName().Name}";

    public static Type? Find(string name)
    {
        var type = Known.GetOrAdd(name, static name => Type.GetType(name, false));
        if (type is null)
            Complain($"The class '{name}' is unknown.");
        return type;
    }

    /// <summary>Content that doesn't fit the program: a warning for players, an error for builders.</summary>
    public static void Complain(string message)
    {
        if (Assets.Strict)
            throw new InvalidDataException(message);
        Log.Warning(message);
    }
}

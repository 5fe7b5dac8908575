using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;

namespace Engine;

/// <summary>What templates keep of a class and how to make and copy its instances; found out once for each class.</summary>
public sealed class StoredType
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, StoredType> Known = new();

    readonly StoredField[] fields;

    StoredType(Type type)
    {
        Type = type;
        List<StoredField> found = [];
        Collect(type, found);
        fields = [.. found];
    }

    public Type Type { get; }

    /// <summary>Those of base classes first, each class in the order of its source.</summary>
    public IReadOnlyList<StoredField> Fields => fields;

    public static StoredType Of(Type type) => Known.GetOrAdd(type, static t => new StoredType(t));

    public object Create() => Activator.CreateInstance(Type, nonPublic: true)!;

    public StoredField? Find(string name) => Array.Find(fields, f => f.Name == name);

    /// <summary>A deep copy. Engine objects that it refers to stay the same.</summary>
    /// <param name="replacements">Records that others take the place of.</param>
    public static T Copy<T>(T source, params IReadOnlyList<(object Original, object Replacement)> replacements) where T : class
    {
        var map = new CopyMap();
        foreach (var (original, replacement) in replacements)
            map.AddRecord(original, replacement);
        return (T)map.Record(source)!;
    }

    internal void CopyFields(object from, object to, CopyMap map)
    {
        foreach (var field in fields)
            field.Copy(from, to, map);
    }

    static void Collect(Type type, List<StoredField> into)
    {
        if (type.BaseType is { } above)
            Collect(above, into);
        foreach (var member in type.GetMembers(Own))
            if (member.IsDefined(typeof(StoredAttribute), false))
                if (!into.Exists(f => f.Name == member.Name))
                    into.Add(StoredField.Of(member));
                else if (!Overrides(member))
                    throw new NotSupportedException($"{type} stores a second member named {member.Name}.");
    }

    static bool Overrides(MemberInfo member) =>
        member is PropertyInfo { GetMethod: { } getter } && getter.GetBaseDefinition() != getter;
}

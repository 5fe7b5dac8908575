/*
 * Maps each type to one ValueKind, found by reflection on first use and then shared by all fields
 * of that type. Make tries the cases from the most special to the most general, and IsRaw decides
 * whether a struct is kept as plain bytes or field by field.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Chooses how the values of a type are copied and stored.</summary>
static class ValueKind
{
    static readonly ConcurrentDictionary<Type, object> Known = new();

    /// <summary>
    /// Threads that ask at once may each run Make, but all get the one instance that was kept. A
    /// type that throws isn't remembered and throws again next time.
    /// </summary>
    public static ValueKind<T> Of<T>() => (ValueKind<T>)Known.GetOrAdd(typeof(T), static t => Make(t));

    static object Make(Type type)
    {
        if (type == typeof(string))
            return new TextKind();
        if (type.IsSZArray)
            return New(typeof(ArrayKind<>), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return New(typeof(ListKind<>), type.GetGenericArguments()[0]);
        if (type.IsAssignableTo(typeof(EngineObject)))
            return New(typeof(ReferenceKind<>), type);
        // Has to precede the refusal of system types below, because int and its like belong to the
        // core assembly too.
        if (IsRaw(type))
            return New(typeof(RawKind<>), type);
        if (type.Assembly == typeof(object).Assembly || type.IsAssignableTo(typeof(Delegate)) || type.Namespace?.StartsWith("System") == true)
            throw new NotSupportedException($"the store has no form for {type}.");
        return New(type.IsValueType ? typeof(StructKind<>) : typeof(RecordKind<>), type);
    }

    static object New(Type kind, Type argument) => Activator.CreateInstance(kind.MakeGenericType(argument))!;

    /// <summary>Values that are their bytes: numbers, enumerations, vectors, colours and other structs that are kept whole.</summary>
    static bool IsRaw(Type type)
    {
        if (type.IsPrimitive || type.IsEnum)
            return true;
        if (!type.IsValueType || !Fields(type).All(f => IsRaw(f.FieldType)))
            return false;
        var marked = StoredType.Of(type).Fields.Count;
        // With only some fields marked, the bytes would also carry the unmarked ones, so such a
        // struct goes field by field.
        if (marked > 0 && marked < Fields(type).Length)
            return false;
        if (!HasGaps(type))
            return true;
        // A byte followed by an int usually sums to 5 bytes but takes 8. If both are marked,
        // StructKind writes them singly; with no marks there is nothing to go by.
        return marked > 0 ? false : throw new NotSupportedException($"{type} has gaps between its fields, so they must be marked as stored.");
    }

    /// <summary>Unused bytes between fields hold chance values, and the same content must give the same bytes.</summary>
    static bool HasGaps(Type type) => Fields(type).Sum(f => SizeOf(f.FieldType)) != SizeOf(type);

    static FieldInfo[] Fields(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);

    /// <summary>
    /// The type is known only at run time, hence the reflection; the size includes padding.
    /// </summary>
    static int SizeOf(Type type) =>
        (int)typeof(Unsafe).GetMethod(nameof(Unsafe.SizeOf))!.MakeGenericMethod(type).Invoke(null, null)!;
}

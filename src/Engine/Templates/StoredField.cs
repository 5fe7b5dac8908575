using System;
using System.Reflection;

namespace Engine;

/// <summary>A field or property marked with <see cref="StoredAttribute"/>.</summary>
public abstract class StoredField
{
    readonly MemberInfo member;
    bool? mayBeNone;

    private protected StoredField(MemberInfo member) => this.member = member;

    public string Name => member.Name;

    public abstract Type Type { get; }

    /// <summary>The declared type has a question mark, or is a value.</summary>
    public bool MayBeNone => mayBeNone ??= Type.IsValueType || Nullability() != NullabilityState.NotNull;

    /// <summary>Kind of value, for comparing a stored field with the class of today.</summary>
    internal abstract string Shape { get; }

    /// <summary>Bytes that each value takes in the store, or 0 where they differ.</summary>
    internal abstract int Size { get; }

    public abstract object? GetValue(object owner);

    internal abstract void Copy(object from, object to, CopyMap map);

    internal abstract void Write(object owner, StoreWriter to);

    internal abstract void Read(object owner, StoreReader from);

    internal static StoredField Of(MemberInfo member)
    {
        var owner = member.DeclaringType!;
        if (member is PropertyInfo { SetMethod: not null } property && !owner.IsValueType)
            return Make(typeof(StoredProperty<,>).MakeGenericType(owner, property.PropertyType), property);
        var field = member as FieldInfo
            ?? owner.GetField($"<{member.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)
            ?? throw new NotSupportedException($"{owner}.{member.Name} has no setter, so it can't be stored.");
        return Make(typeof(StoredPlainField<>).MakeGenericType(field.FieldType), member, field);
    }

    NullabilityState Nullability()
    {
        var context = new NullabilityInfoContext();
        return (member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member)).ReadState;
    }

    static StoredField Make(Type type, params object[] arguments) =>
        (StoredField)Activator.CreateInstance(type, BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
}

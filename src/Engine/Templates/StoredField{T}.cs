/*
 * Joins a member's accessor with the kind of its type: subclasses supply Get and Set, and copying,
 * writing and reading pass the typed value between these and the kind. Only GetValue hands the
 * value out as an object.
 */
using System;
using System.Reflection;

namespace Engine;

/// <summary>Reads and writes one stored member without boxing.</summary>
public abstract class StoredField<T> : StoredField
{
    readonly ValueKind<T> kind;

    private protected StoredField(MemberInfo member) : base(member)
    {
        try
        {
            kind = ValueKind.Of<T>();
        }
        catch (NotSupportedException e)
        {
            // The kind knows the type alone, so the member is named here, where the message can
            // lead to the declaration.
            throw new NotSupportedException($"{member.DeclaringType}.{member.Name} can't be stored: {e.Message}", e);
        }
    }

    public override Type Type => typeof(T);

    internal override string Shape => kind.Shape;

    internal override int Size => kind.Size;

    public abstract T Get(object owner);

    public abstract void Set(object owner, T value);

    public override object? GetValue(object owner) => Get(owner);

    internal override void Copy(object from, object to, CopyMap map) => Set(to, kind.Copy(Get(from), map));

    internal override void Write(object owner, StoreWriter to) => kind.Write(Get(owner), to);

    internal override void Read(object owner, StoreReader from) => Set(owner, kind.Read(from));
}

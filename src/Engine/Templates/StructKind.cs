/*
 * Handles a struct field by field inside a box: the setters take their owner as an object and
 * change that one box, and the final cast copies the filled struct out.
 */
namespace Engine;

/// <summary>Structs with stored fields of their own.</summary>
sealed class StructKind<T> : ValueKind<T> where T : struct
{
    public override string Shape => "struct";

    public override T Copy(T value, CopyMap map)
    {
        object copy = default(T);
        StoredType.Of(typeof(T)).CopyFields(value, copy, map);
        return (T)copy;
    }

    public override void Write(T value, StoreWriter to) => to.WriteFields(value);

    public override T Read(StoreReader from)
    {
        object value = default(T);
        from.ReadFields(value);
        return (T)value;
    }
}

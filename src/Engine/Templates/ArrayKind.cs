/*
 * Copies and stores arrays by handing the whole span of elements to the kind of T, after a count
 * that also tells null from empty.
 */
namespace Engine;

sealed class ArrayKind<T> : ValueKind<T[]?>
{
    readonly ValueKind<T> element = ValueKind.Of<T>();

    public override string Shape => element.Shape + "[]";

    public override T[]? Copy(T[]? value, CopyMap map)
    {
        if (value is null)
            return null;
        var copy = new T[value.Length];
        element.CopyAll(value, copy, map);
        return copy;
    }

    public override void Write(T[]? value, StoreWriter to)
    {
        // The count is shifted by one: 0 is null, 1 an empty array, 4 three elements. Read takes
        // the one off again.
        to.WriteCount(value is null ? 0 : value.Length + 1);
        element.WriteAll(value, to);
    }

    public override T[]? Read(StoreReader from)
    {
        var count = from.ReadLength() - 1;
        if (count < 0)
            return null;
        var values = new T[count];
        element.ReadAll(values, from);
        return values;
    }
}

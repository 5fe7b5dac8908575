namespace Dravik;

/// <summary>A shared object that counts its users.</summary>
public sealed class ReferenceObject<T>(T? targetReference) where T : class
{
    T? reference = targetReference;

    /// <summary>1 for a new one, 0 after a reset.</summary>
    public int Count { get; private set; } = 1;

    public bool HasValue => reference is not null;

    /// <summary>Takes a use, to be given back with <see cref="Restore"/>.</summary>
    public T? Get()
    {
        Count++;
        return reference;
    }

    public void Restore() => Count--;

    public void Reset(T? targetReference)
    {
        reference = targetReference;
        Count = 0;
    }

    public bool IsUnique() => Count == 1;
}

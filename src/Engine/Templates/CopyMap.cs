using System.Collections.Generic;

namespace Engine;

/// <summary>Remembers what became of each part while a tree is copied.</summary>
sealed class CopyMap
{
    readonly Dictionary<EngineObject, EngineObject> parts = [];
    Dictionary<object, object>? records;

    public void Add(EngineObject original, EngineObject copy) => parts.Add(original, copy);

    public void AddRecord(object original, object copy) =>
        (records ??= new Dictionary<object, object>(ReferenceEqualityComparer.Instance)).Add(original, copy);

    /// <summary>The copy of what lies inside the tree; everything else as it is.</summary>
    public T? Counterpart<T>(T? original) where T : EngineObject =>
        original == null ? null : parts.TryGetValue(original, out var copy) ? (T)copy : original;

    public object? Record(object? original)
    {
        if (original is null)
            return null;
        if (records is not null && records.TryGetValue(original, out var known))
            return known;
        var type = StoredType.Of(original.GetType());
        var copy = type.Create();
        AddRecord(original, copy);
        type.CopyFields(original, copy, this);
        return copy;
    }
}

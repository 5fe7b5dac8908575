namespace Engine;

/// <summary>A class as it was when the content was written, matched with today's.</summary>
sealed class StoredTable
{
    public StoredTable(StoreReader from)
    {
        var name = from.ReadText();
        Type = TypeNames.Find(name) is { } type ? StoredType.Of(type) : null;
        Fields = new (StoredField?, int)[from.ReadLength()];
        for (var i = 0; i < Fields.Length; i++)
        {
            var fieldName = from.ReadText();
            var shape = from.ReadText();
            var size = from.ReadCount();
            var field = Type?.Find(fieldName);
            if (field is not null && (field.Shape != shape || field.Size != size))
                field = null;
            if (field is null && Type is not null)
                TypeNames.Complain($"{Type.Type.Name} has no field '{fieldName}' of kind {shape}.");
            Fields[i] = (field, size);
        }
    }

    /// <summary>Null when the class no longer exists.</summary>
    public StoredType? Type { get; }

    /// <summary>Each with the size of its values, or 0 where they begin with it.</summary>
    public (StoredField? Field, int Size)[] Fields { get; }
}

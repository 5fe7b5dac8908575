namespace Engine;

/// <summary>Plain objects, also by base class. One that is referred to twice stays one.</summary>
sealed class RecordKind<T> : ValueKind<T?> where T : class
{
    public override string Shape => "record";

    public override T? Copy(T? value, CopyMap map) => (T?)map.Record(value);

    public override void Write(T? value, StoreWriter to) => to.WriteRecord(value);

    public override T? Read(StoreReader from) => from.ReadRecord<T>();
}

namespace Engine;

/// <summary>References to parts of the same tree, or to assets.</summary>
sealed class ReferenceKind<T> : ValueKind<T?> where T : EngineObject
{
    public override string Shape => "reference";

    public override T? Copy(T? value, CopyMap map) => map.Counterpart(value);

    public override void Write(T? value, StoreWriter to) => to.WriteReference(value);

    public override T? Read(StoreReader from) => from.ReadReference<T>();
}

using System;

namespace Engine;

/// <summary>
/// Turns assets of one class into bytes and back. Reading has two halves: <see cref="Read"/> decodes on a worker,
/// and the function that it returns makes the object on the main thread.
/// </summary>
public abstract class AssetCodec<T> : AssetCodec where T : EngineObject
{
    internal sealed override Type Type => typeof(T);

    protected abstract void Write(T asset, StoreWriter to);

    /// <summary>References to other assets may be read only inside the function that is returned; by then they are loaded.</summary>
    protected abstract Func<T> Read(StoreReader from);

    internal sealed override void WriteAsset(EngineObject asset, StoreWriter to) => Write((T)asset, to);

    internal sealed override DecodedAsset Decode(StoreReader from) => new(from, Read(from));
}

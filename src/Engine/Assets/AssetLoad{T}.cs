namespace Engine;

public abstract class AssetLoad<T> : AssetLoad where T : class
{
    private protected AssetLoad()
    {
    }

    /// <summary>Null until the end, and for whatever could not be loaded.</summary>
    public T? Result { get; private protected set; }
}

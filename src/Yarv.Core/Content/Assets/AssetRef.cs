namespace Dravik;

/// <summary>
/// One counted reference. Whoever has it gives it back once; more often does no harm. The reference itself doesn't count: whoever makes it
/// has done so.
/// </summary>
/// <param name="referenceManager">Null for what isn't counted.</param>
public class AssetRef(IHasReferenceCounter? referenceManager)
{
    /// <summary>Null once the reference was given back.</summary>
    protected IHasReferenceCounter? ReferenceManager { get; private set; } = referenceManager;

    public virtual void Release()
    {
        var manager = ReferenceManager;
        ReferenceManager = null;
        manager?.Release();
    }
}

namespace Dravik;

/// <summary>A reference that keeps a whole bundle.</summary>
sealed class BundleRef(AssetBundleResource resource) : AssetRef(resource)
{
    public AssetBundleResource Resource => resource;
}

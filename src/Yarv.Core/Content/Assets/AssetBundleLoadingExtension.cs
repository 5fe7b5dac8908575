namespace Dravik;

public static class AssetBundleLoadingExtension
{
    /// <summary>Cancels a load, if there is one.</summary>
    public static void SafeCancel(this AssetBundleLoading? loading) => loading?.Cancel();
}

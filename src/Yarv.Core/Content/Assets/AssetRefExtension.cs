using Engine;

namespace Dravik;

/// <summary>For references that there may not be.</summary>
public static class AssetRefExtension
{
    public static void SafeRelease(this AssetRef? asset) => asset?.Release();

    public static AssetRef<T>? SafeCopy<T>(this AssetRef<T>? asset) where T : EngineObject => asset?.Copy();
}

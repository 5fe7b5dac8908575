namespace Yarv.Asset;

/// <summary>Sound banks and movies are played from their files, which are downloaded like bundles.</summary>
public static class MediaAsset
{
    public static string GetSoundPath(AssetCache cache) => cache.FilePath;

    public static string GetMoviePath(AssetCache cache) => cache.FilePath;
}

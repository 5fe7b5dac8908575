using Engine;

namespace Yarv;

/// <summary>What is to be fetched early, one group for each <see cref="PreDownload.Step"/>.</summary>
public sealed class PreDownloadAssets : DataAsset
{
    [Stored] public PreDownloadAssetGroup[] Groups = [];
}

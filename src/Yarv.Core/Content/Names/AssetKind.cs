namespace Yarv;

/// <summary>Assets of which each has a bundle of its own, named by a number.</summary>
/// <param name="folder">Of the bundles, with a slash at the end.</param>
/// <param name="stem">What the names of bundle and asset share.</param>
/// <param name="extension">Of the asset; sprites have none.</param>
public sealed class AssetKind(string folder, string stem, string extension = "")
{
    public AssetAddress Of(int id) => Of(GetFileName(id));

    /// <summary>For content that refers to such an asset by name.</summary>
    public AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));

    public AssetAddress SpriteOf(int id) => new(GetAssetBundleName(id), GetSpriteAssetName(id));

    /// <summary>The whole picture, where there is a sprite too.</summary>
    public AssetAddress TextureOf(int id) => new(GetAssetBundleName(id), GetTextureAssetName(id));

    public string GetFileName(int id) => string.Format(stem, id);

    public string GetAssetBundleName(int id) => GetAssetBundleName(GetFileName(id));

    public string GetAssetBundleName(string fileName) => folder + fileName;

    public string GetAssetName(int id) => GetAssetName(GetFileName(id));

    public string GetAssetName(string fileName) => fileName.ToLowerInvariant() + extension;

    /// <summary>What the game calls the name where the asset is data.</summary>
    public string GetAssetFileName(int id) => GetAssetName(id);

    public string GetSpriteAssetName(int id) => GetFileName(id);

    public string GetTextureAssetName(int id) => GetFileName(id) + ".png";
}

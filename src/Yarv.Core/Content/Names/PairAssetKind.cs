namespace Yarv;

/// <summary>As <see cref="AssetKind"/>, with two numbers: mostly a model and its variant.</summary>
public sealed class PairAssetKind(string folder, string stem, string extension = "")
{
    public AssetAddress Of(int first, int second) => new(GetAssetBundleName(first, second), GetAssetName(first, second));

    public string GetFileName(int first, int second) => string.Format(stem, first, second);

    public string GetAssetBundleName(int first, int second) => folder + GetFileName(first, second);

    public string GetAssetName(int first, int second) => GetFileName(first, second) + extension;

    public string GetSpriteAssetName(int first, int second) => GetFileName(first, second);

    /// <summary>The whole picture, where there is a sprite too.</summary>
    public string GetTextureAssetName(int first, int second) => GetFileName(first, second) + ".png";
}

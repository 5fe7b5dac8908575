using System.IO;

namespace Yarv;

/// <summary>
/// Names every asset: the bundle that holds it, without ".bundle", and the asset in it. Content and game both ask here, so that they agree.
/// Assets that are files have an extension, sprites have none.
/// </summary>
public static partial class AssetPath
{
    static string Lower(string text) => text.ToLowerInvariant();

    /// <summary>Without folders and extension.</summary>
    static string Stem(string path) => Path.GetFileNameWithoutExtension(path);
}

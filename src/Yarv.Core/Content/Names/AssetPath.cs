using System.IO;

namespace Yarv;

/// <summary>
/// Knows where every asset lies. Content and game both ask here, so that they agree.
/// </summary>
public static partial class AssetPath
{
    /// <summary>A template in a bundle that bears its name.</summary>
    public static AssetAddress TemplateAt(string bundle) => new(bundle, Stem(bundle) + ".prefab");

    /// <summary>For scripts, which name a file: its bundle is called like it, in small letters.</summary>
    public static AssetAddress OfFile(string path) => new(Lower(Path.ChangeExtension(path, null)), Path.GetFileName(path));

    static string Lower(string text) => text.ToLowerInvariant();

    /// <summary>Without folders and extension.</summary>
    static string Stem(string path) => Path.GetFileNameWithoutExtension(path);
}

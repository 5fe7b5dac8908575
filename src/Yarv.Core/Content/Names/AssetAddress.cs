using System.IO;

namespace Yarv;

/// <summary>Where an asset lies.</summary>
/// <param name="Bundle">With folders, without ".bundle".</param>
/// <param name="Name">In the bundle. Assets that are files have an extension, sprites have none.</param>
public readonly record struct AssetAddress(string Bundle, string Name)
{
    /// <summary>For a texture: the sprite beside it, which is called like it.</summary>
    public AssetAddress Sprite => this with { Name = Path.ChangeExtension(Name, null) };
}

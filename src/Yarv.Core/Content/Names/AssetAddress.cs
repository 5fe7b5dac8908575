namespace Yarv;

/// <summary>Where an asset lies.</summary>
/// <param name="Bundle">With folders, without ".bundle".</param>
/// <param name="Name">In the bundle. Assets that are files have an extension, sprites have none.</param>
public readonly record struct AssetAddress(string Bundle, string Name);

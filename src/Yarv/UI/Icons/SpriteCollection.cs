using Engine;

namespace Yarv;

/// <summary>The sprites of one kind of sign.</summary>
public abstract class SpriteCollection : DataAsset
{
    [Stored] public Sprite[] Sprites = [];

    /// <summary>Null for what has no sign.</summary>
    public Sprite? GetByIndex(int index) => index >= 0 && index < Sprites.Length ? Sprites[index] : null;
}

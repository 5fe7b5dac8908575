using Engine;

namespace Yarv;

/// <summary>A small picture within a text.</summary>
public sealed class Emoji
{
    [Stored] public int Id;
    [Stored] public Texture Tex;
}

using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>In the order of the elements, from fire on.</summary>
public sealed class ElementTypeIconCollection : SpriteCollection
{
    public Sprite? Get(ElementType type) => GetByIndex((int)type - 1);

    public Sprite[] GetArray() => Sprites;
}

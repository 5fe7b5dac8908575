using Engine;

namespace Yarv;

/// <summary>For everybody, for girls, for boys.</summary>
public sealed class GenderTypeIconCollection : SpriteCollection
{
    public Sprite? Get(Gender gender) => GetByIndex((int)gender);
}

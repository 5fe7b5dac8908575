using Engine;

namespace Yarv;

/// <summary>The row of stars under a thing's picture.</summary>
public sealed class RarityStar : Component
{
    const int HighestPlain = 2;

    [Stored] public Image[] Stars = [];

    /// <summary>One for rarities 1 and 2, one for those above.</summary>
    [Stored] public Sprite[] StarSprites = [];

    /// <summary>Without a rarity there is no row.</summary>
    public void SetRarity(int rarity)
    {
        SetEnable(rarity > 0);
        for (var i = 0; i < Stars.Length; i++)
        {
            Stars[i].Object.Active = i < rarity;
            Stars[i].Sprite = GetStarSprite(rarity);
        }
    }

    public void SetEnable(bool isEnable) => Object.Active = isEnable;

    Sprite GetStarSprite(int rarity) => StarSprites[rarity <= HighestPlain ? 0 : 1];
}

using Engine;

namespace Dravik;

/// <summary>How rare a thing is, by colour.</summary>
public static class RarityColor
{
    static readonly Color32[] Colours = [new(255, 255, 255, 255), new(0, 212, 244, 255), new(103, 244, 0, 255), new(243, 200, 0, 255), new(243, 200, 0, 255)];

    /// <summary>Clear for a rarity that there isn't.</summary>
    /// <param name="rarity">From 1 to 5.</param>
    public static Color32 GetRarityColor(int rarity) => rarity >= 1 && rarity <= Colours.Length ? Colours[rarity - 1] : default;
}

using Engine;

namespace Dravik;

public static class RarityColor
{
    /// <summary>Clear for a rarity that doesn't exist.</summary>
    public static Color32 GetRarityColor(int rarity) => rarity switch
    {
        1 => new Color32(255, 255, 255, 255),
        2 => new Color32(0, 212, 244, 255),
        3 => new Color32(103, 244, 0, 255),
        4 or 5 => new Color32(243, 200, 0, 255),
        _ => default,
    };
}

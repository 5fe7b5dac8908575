using Engine;

namespace Yarv;

/// <summary>The regions of the clothes' texture that belong to each piece, for one body model. As shares of it, y down from the upper edge.</summary>
public sealed class EquipClearRect : DataAsset
{
    [Stored] public Rect[] Heads = [];
    [Stored] public Rect[] Tops = [];
    [Stored] public Rect[] Bottoms = [];
    [Stored] public Rect[] Legs = [];

    public Rect[] Of(EquipArmorTextureType type) => type switch
    {
        EquipArmorTextureType.Head => Heads,
        EquipArmorTextureType.Top => Tops,
        EquipArmorTextureType.Bottom => Bottoms,
        EquipArmorTextureType.Leg => Legs,
        _ => [],
    };
}

namespace Yarv;

/// <summary>The part of a body that a texture of armour covers.</summary>
public enum EquipArmorTextureType
{
    None,
    Head,
    Top,
    Bottom,
    Leg,
    Wing,
}

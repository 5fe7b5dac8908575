namespace Yarv.WebAPI.Model;

/// <summary>The tabs of a shop.</summary>
[ModelEnum]
public enum ShopItemCategory
{
    Food = 1,
    Item = 2,
    Limited = 3,
    Recipe = 4,
    Weapon = 5,
    ArmorHead = 6,
    ArmorBody = 7,
    Fashion = 8,
}

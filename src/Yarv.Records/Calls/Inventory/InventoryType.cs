namespace Yarv.WebAPI.Model;

/// <summary>The tabs of the inventory.</summary>
public enum InventoryType
{
    Item = 1,
    Food = 2,
    ArmorHead = 3,
    ArmorBody = 4,
    Weapon = 5,
    ValuableItem = 6,
    Recipe = 7,
}

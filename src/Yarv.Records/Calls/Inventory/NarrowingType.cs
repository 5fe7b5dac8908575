namespace Yarv.WebAPI.Model;

/// <summary>What the player can filter out of the inventory.</summary>
public enum NarrowingType
{
    Item = 1,
    Food = 2,
    Sword = 3,
    Glove = 4,
    LargeSword = 5,
    Spear = 6,
    Bow = 7,
    Rod = 8,
    Head = 9,
    Body = 10,
}

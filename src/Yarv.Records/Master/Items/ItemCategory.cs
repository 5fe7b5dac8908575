namespace Yarv.WebAPI.Model;

/// <summary>The first digit of an item's id.</summary>
[ModelEnum]
public enum ItemCategory
{
    None = 0,
    Value = 1,
    Item = 2,
    Stamp = 3,
    StarCore = 4,
    Recipe = 5,
    Equipment = 6,
    Furniture = 7,
    Food = 8,
    HonoraryTitle = 9,
}

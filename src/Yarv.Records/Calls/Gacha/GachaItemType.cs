/*
 * Sorts the prizes of a gacha by kind, from 1, so a default of 0 names none.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum GachaItemType
{
    Equipment = 1,
    Food = 2,
    Chara = 3,
    Item = 4,
}

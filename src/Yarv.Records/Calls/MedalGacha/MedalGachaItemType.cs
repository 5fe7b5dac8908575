/*
 * Sorts medal gacha prizes into kinds; the values start at 1, so an unset 0 matches none.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum MedalGachaItemType
{
    Equipment = 1,
    Food = 2,
    Chara = 3,
    Item = 4,
    Value = 5,
    Stamp = 6,
    StarCore = 7,
    Recipe = 8,
}

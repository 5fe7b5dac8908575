/*
 * What a list of items can be sorted by; the values start at 1, so an unset 0 names no key.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum SortType
{
    GetOrder = 1,
    Favorite = 2,
    Series = 3,
    Attack = 4,
    Defense = 5,
    Recovery = 6,
    GrowCount = 7,
    ElementAttack = 8,
    ElementCut = 9,
    RemainingCount = 10,
    FashionEquip = 11,
    Rarity = 12,
}

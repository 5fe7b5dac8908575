/*
 * Tells weapons by one unbroken range of sub-categories, ends included.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static partial class EquipmentUtil
{
    public static bool IsWeapon(ItemSubCategory type) => type is >= ItemSubCategory.Sword and <= ItemSubCategory.Rod;
}

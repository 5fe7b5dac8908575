using Yarv.WebAPI.Model;

namespace Yarv;

public static class ItemSubCategoryExtensions
{
    /// <summary>None for what is no weapon.</summary>
    public static WeaponType ToWeaponType(this ItemSubCategory type) =>
        EquipmentUtil.IsWeapon(type) ? (WeaponType)(type - ItemSubCategory.NoneWeapon) : WeaponType.None;
}

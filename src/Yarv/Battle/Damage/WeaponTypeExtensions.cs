/*
 * Answers what follows from a weapon type alone: its reach, its Japanese name and its item
 * subcategory.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class WeaponTypeExtensions
{
    public static bool IsLongRange(this WeaponType type) => type is WeaponType.Bow or WeaponType.Rod;

    public static string ToJapanese(this WeaponType type) => type switch
    {
        WeaponType.Sword => "剣",
        WeaponType.Glove => "拳",
        WeaponType.LargeSword => "大剣",
        WeaponType.Spear => "槍",
        WeaponType.Bow => "弓",
        WeaponType.Rod => "杖",
        _ => "",
    };

    /// <summary>
    /// The number is simply added, so the weapons in ItemSubCategory must follow NoneWeapon in
    /// WeaponType's order.
    /// </summary>
    public static ItemSubCategory ToItemSubCategory(this WeaponType type) =>
        type is >= WeaponType.Sword and <= WeaponType.Rod ? ItemSubCategory.NoneWeapon + (int)type : ItemSubCategory.None;
}

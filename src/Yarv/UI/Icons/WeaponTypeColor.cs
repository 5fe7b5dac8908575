/*
 * Gives each weapon type a fixed colour from two separate tables, a general one and one for decks.
 * The other overloads turn their argument into a WeaponType and end in one of the two switches, so
 * a new type needs a line in both.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The colours by which players tell weapons apart. Decks and chats have brighter ones.</summary>
public static class WeaponTypeColor
{
    public static Color32 GetWeaponTypeColor(ItemSubCategory type) => GetWeaponTypeColor(type.ToWeaponType());

    /// <summary>
    /// The cast checks nothing; a number that is no weapon type comes out white.
    /// </summary>
    public static Color32 GetWeaponTypeColor(int type) => GetWeaponTypeColor((WeaponType)type);

    /// <summary>
    /// White stands for whatever isn't listed.
    /// </summary>
    public static Color32 GetWeaponTypeColor(WeaponType type) => type switch
    {
        WeaponType.Sword => new(254, 0, 0, 255),
        WeaponType.Glove => new(245, 180, 0, 255),
        WeaponType.LargeSword => new(0, 142, 240, 255),
        WeaponType.Spear => new(0, 215, 35, 255),
        WeaponType.Bow => new(255, 132, 0, 255),
        WeaponType.Rod => new(192, 0, 255, 255),
        _ => new(255, 255, 255, 255),
    };

    public static Color32 GetWeaponTypeDeckColor(ItemSubCategory type) => GetWeaponTypeDeckColor(type.ToWeaponType());

    /// <summary>
    /// Here the colour for types not listed is grey, not white.
    /// </summary>
    public static Color32 GetWeaponTypeDeckColor(WeaponType type) => type switch
    {
        WeaponType.Sword => new(255, 0, 0, 255),
        WeaponType.Glove => new(255, 252, 0, 255),
        WeaponType.LargeSword => new(56, 182, 255, 255),
        WeaponType.Spear => new(97, 255, 19, 255),
        WeaponType.Bow => new(255, 106, 0, 255),
        WeaponType.Rod => new(210, 0, 255, 255),
        _ => new(128, 128, 128, 255),
    };
}

using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Weapons that can be made into fashion.</summary>
public sealed class FashionWeaponSortSetting() : WeaponSortSettingBase(
    "FashionWeapon", [UserEquipmentId, Series, EnchantSlotLevel, Atk, Favorite, ElementAtk, Rarity]);

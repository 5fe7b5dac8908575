using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Weapons that can grow.</summary>
public sealed class LevelupWeaponSortSetting() : WeaponSortSettingBase(
    "LevelupWeapon", [UserEquipmentId, Series, EnchantSlotLevel, Atk, Favorite, ElementAtk, Rarity]);

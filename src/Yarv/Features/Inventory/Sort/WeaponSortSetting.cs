using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Weapons in the inventory and for fights.</summary>
public sealed class WeaponSortSetting() : WeaponSortSettingBase(
    "weapon", [UserEquipmentId, Series, EnchantSlotLevel, Atk, Favorite, ElementAtk, FashionEquip, Rarity]);

using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Weapons to be worn for their looks.</summary>
public sealed class AvatarWeaponSortSetting() : WeaponSortSettingBase(
    "avatar_weapon", [UserEquipmentId, Favorite, Series, Rarity]);

using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Hats and clothes to be worn for their looks.</summary>
public sealed class AvatarArmorSortSetting() : ArmorSortSettingBase(
    "avatar_armor", [UserEquipmentId, Favorite, Series, Rarity]);

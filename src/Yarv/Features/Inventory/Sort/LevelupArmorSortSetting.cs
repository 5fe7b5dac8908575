using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Hats and clothes that can grow.</summary>
public sealed class LevelupArmorSortSetting() : ArmorSortSettingBase(
    "LevelupArmor", [UserEquipmentId, Series, EnchantSlotLevel, Def, Favorite, ElementCut, Rarity]);

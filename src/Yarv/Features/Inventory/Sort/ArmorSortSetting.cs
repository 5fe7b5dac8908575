using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Hats and clothes in the inventory and for fights.</summary>
public sealed class ArmorSortSetting() : ArmorSortSettingBase(
    "armor", [UserEquipmentId, Series, EnchantSlotLevel, Def, Favorite, ElementCut, FashionEquip, Rarity]);

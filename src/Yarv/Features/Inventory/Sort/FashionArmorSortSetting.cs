using static Yarv.EquipmentSortKeys;

namespace Yarv;

/// <summary>Hats and clothes that can be made into fashion.</summary>
public sealed class FashionArmorSortSetting() : ArmorSortSettingBase(
    "FashionArmor", [UserEquipmentId, Series, EnchantSlotLevel, Def, Favorite, ElementCut, Rarity]);

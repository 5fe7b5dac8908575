using Yarv.WebAPI.Model;

namespace Yarv;

public static class EquipmentUtil
{
    public static bool IsWeapon(ItemSubCategory type) => type is >= ItemSubCategory.Sword and <= ItemSubCategory.Rod;
}

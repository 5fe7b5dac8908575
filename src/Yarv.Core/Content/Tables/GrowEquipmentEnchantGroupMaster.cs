using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>What equipment gains as it grows, level by level.</summary>
public sealed class GrowEquipmentEnchantGroupMaster()
    : GroupedMasterData<MasterGrowEquipmentEnchantGroup>("GrowEquipmentEnchantGroup", row => row.Id, row => row.EnchantGroupId)
{
    public MasterGrowEquipmentEnchantGroup[] GetListFromGroupId(int groupId) => GetList(groupId);
}

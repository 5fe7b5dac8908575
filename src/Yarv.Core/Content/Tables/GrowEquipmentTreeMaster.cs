using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>How pieces of equipment grow. Those without rows don't.</summary>
public sealed class GrowEquipmentTreeMaster()
    : GroupedMasterData<MasterGrowEquipmentTree>("GrowEquipmentTree", row => row.Id, row => row.EquipmentId)
{
    public MasterGrowEquipmentTree[] GetListFromEquipmentId(int equipmentId) => GetList(equipmentId);

    public bool Exists(int equipmentId) => GetList(equipmentId).Length > 0;
}

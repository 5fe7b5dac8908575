using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>Enchants by group and level.</summary>
public sealed class EnchantMaster() : GroupedMasterData<MasterEnchant>("Enchant", row => row.Id, row => row.Group)
{
    /// <summary>The enchant of that level or of the next lower one that there is. Group 0 and level 0 stand for no enchant.</summary>
    public MasterEnchant? Get(int groupId, int level) =>
        groupId < 1 || level == 0 ? null : GetList(groupId).Where(row => row.Level <= level).MaxBy(row => row.Level);
}

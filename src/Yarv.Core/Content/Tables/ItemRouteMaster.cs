using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The ways to get each item.</summary>
public sealed class ItemRouteMaster() : GroupedMasterData<MasterItemRoute>("ItemRoute", row => row.Id, row => row.ItemId)
{
    public MasterItemRoute[] GetListFromItemId(int itemId) => GetList(itemId);
}

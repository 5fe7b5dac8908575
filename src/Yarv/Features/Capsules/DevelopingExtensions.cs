using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What kind a capsule is, and whether medals of an event were in it.</summary>
public static class DevelopingExtensions
{
    public static bool IsEventCore(MasterCore? masterCore, CoreRare rarity) => rarity == CoreRare.Ss && masterCore is { EventId: not 0 };

    /// <summary>The kind of the capsule that was opened.</summary>
    public static MasterCore? MasterCore(this CoreResult coreResult) => MasterDataManager.I.MasterCores.Get(coreResult.CoreId);

    /// <summary>The event's medals that came out of a capsule; an amount of 0 for none.</summary>
    public static GeneralItem GetEventItem(CoreResult coreResult)
    {
        var medals = new GeneralItem();
        if (coreResult.MasterCore() is { EventId: not 0 } && coreResult.Item is { Type: ItemSubCategory.Medal } item)
            (medals.Id, medals.Amount) = (item.ItemId, item.Amount);
        if (coreResult.Bonus is { Type: ItemSubCategory.Medal } bonus)
            (medals.Id, medals.Amount) = (bonus.Id, medals.Amount + bonus.Amount);
        return medals;
    }

    /// <summary>Of the highest common rarity, and not one that stars have brought.</summary>
    public static bool IsNormalSCore(UserCore? userCore) =>
        userCore is { CoreRare: CoreRare.S } && userCore.CoreId != MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.StarCoreId)?.Val;
}

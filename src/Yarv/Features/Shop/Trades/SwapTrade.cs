/*
 * Swaps equipment for the items that its rate names. The base class's price stands here for what
 * the player receives, counted by rarity. CarryOut flushes mission data, sends the request, takes
 * over the items, and then calls back and tells the player.
 */
using System;
using System.Collections;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Gives a piece of equipment for items that some shops take.</summary>
/// <param name="onSwapComplete">Isn't called if nothing was swapped.</param>
public sealed class SwapTrade(UserGeneralItem given, SwapRarityRate rate, UserEquipment piece, Action onSwapComplete)
    : ShopTrade(ThingOf(given), piece)
{
    public override string TypeLabel => Text(MessageKey.SWAP_TEXT_MESSAGE);

    /// <summary>
    /// 0 if the tables don't know the item, which the icon loader takes as no picture.
    /// </summary>
    public override int PriceIconId => MasterDataManager.I.GetMasterDataItem(rate.ItemId)?.IconId ?? 0;

    /// <summary>
    /// Items received for one piece; GetConfirmMessage multiplies it by the amount.
    /// </summary>
    public override int Price => EquipmentUtil.GetSwapItemCount(rate, given.Rarity);

    /// <summary>
    /// What the player already has of the items to be received, looked up at each call.
    /// </summary>
    public override int PossessionCount => GlobalDataManager.I.ItemManager.GetAmountItem(rate.ItemId);

    public override int MostAtOnce => Math.Max(given.Amount, 1);

    public override string GetConfirmMessage(int amount) =>
        Text(MessageKey.SWAP_CONFIRMATION_TEXT, ItemName, MessageManager.GetPlainName(rate.ItemId), Price * amount);

    public override IEnumerator CarryOut(int amount)
    {
        yield return FlushMissionData();
        var request = NetworkManager.Request(new ItemSwapItemApi { Param = { Item = Some(given, amount) } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        if (!response.Success)
        {
            Tell(Text(MessageKey.SWAP_FAILURE_TEXT), DialogType.Close);
            yield break;
        }

        // Before the callback, so that a screen that redraws itself there counts the new items.
        GlobalDataManager.I.ItemManager.UpdateItemsData(response);
        onSwapComplete();
        Tell(Text(MessageKey.SWAP_CONFIRM_TEXT, ItemName));
    }
}

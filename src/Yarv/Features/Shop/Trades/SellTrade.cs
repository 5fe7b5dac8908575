/*
 * Sells part or all of a stack, or one piece of equipment, for money. CarryOut runs in a fixed
 * order: mission data is flushed, the request is sent, the answer's money and items are taken
 * over, and then come the callback and the message.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Sells what the player owns.</summary>
/// <param name="sold">Its amount is what the player owns.</param>
/// <param name="onSellComplete">Isn't called if nothing was sold.</param>
public sealed class SellTrade(UserGeneralItem sold, int price, UserEquipment? piece, Action<IReadOnlyCollection<ReloadType>> onSellComplete)
    : ShopTrade(ThingOf(sold), piece)
{
    public override string TypeLabel => Text(MessageKey.SELL_TEXT_MESSAGE);

    public override int PriceIconId => ShopDataExtensions.MoneyIcon;

    public override int Price => price;

    /// <summary>
    /// Read afresh each time, since money is what the player gets here and not what limits the
    /// amount.
    /// </summary>
    public override int PossessionCount => UserManager.I.Money;

    public override int MostAtOnce => Math.Max(sold.Amount, 1);

    public override string GetConfirmMessage(int amount) => Text(MessageKey.SELL_CONFIRMATION_TEXT, ItemName, amount, Price * amount);

    public override IEnumerator CarryOut(int amount)
    {
        // Waited for before the request, so that the servers look at counts that are up to date.
        yield return FlushMissionData();
        var request = NetworkManager.Request(new ShopOtherSellApi { Param = { Items = [Some(sold, amount)] } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        // An answer that refuses is told to the player; with no answer at all the routine has
        // already ended without a word of its own.
        if (!response.Success)
        {
            Tell(Text(MessageKey.SELL_FAILURE_TEXT), DialogType.Close);
            yield break;
        }

        Take(response.User);
        GlobalDataManager.I.ItemManager.UpdateItemsData(response);
        onSellComplete(Reloads);
        Tell(Text(MessageKey.SELL_CONFIRM_TEXT, ItemName, amount));
        if (sold.Category == ItemCategory.Equipment)
            UseOperationTicket.Send(response.Tickets);
    }
}

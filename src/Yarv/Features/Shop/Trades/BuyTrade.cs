/*
 * Describes one purchase to the dialog that asks for an amount, and carries it out. Price, ceiling
 * and messages come from the record of the goods and from the holdings given at construction,
 * which aren't read again. CarryOut checks the closing time, sends the request, takes over the
 * money and items of the answer, and then calls back and tells the player.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Buys from a shop.</summary>
/// <param name="endTime">When the shop closes.</param>
/// <param name="possessionCount">Of what the shop takes.</param>
/// <param name="onBuyComplete">Isn't called if nothing was bought.</param>
public sealed class BuyTrade(
    ShopItemData goods, DateTime endTime, int possessionCount, Action<IReadOnlyCollection<ReloadType>, ShopBuyApiResponse> onBuyComplete)
    : ShopTrade(ThingOf(goods))
{
    public const string OutOfTerm = "開催期間を過ぎています。";

    public override string TypeLabel => Text(MessageKey.BUY_TEXT_MESSAGE);

    public override string PriceLabel => Text(MessageKey.NEED_TEXT_MESSAGE);

    public override int PriceIconId => goods.IconId;

    public override int Price => goods.Master.Price;

    public override int PossessionCount => possessionCount;

    /// <summary>
    /// The least of what one purchase allows, what remains and what the player can pay for: with
    /// 10, 4 and 900 held at a price of 300 it is 3. With 200 held the division gives 0, which is
    /// raised to 1; IsShortOfMoney then says that even one is too many.
    /// </summary>
    public override int MostAtOnce
    {
        get
        {
            var most = goods.IsUnique ? 1 : goods.Master.PurchaseLimitOne;
            // Unlimited goods give −1 and would drag the minimum down, so they leave the ceiling
            // as it is.
            if (goods.RemainCount() is > 0 and var remaining)
                most = Math.Min(most, remaining);
            return Math.Max(Price > 0 ? Math.Min(possessionCount / Price, most) : most, 1);
        }
    }

    /// <summary>
    /// Multiplied as long, since a high price times a large amount can exceed an int.
    /// </summary>
    public override bool IsShortOfMoney(int amount) => possessionCount < (long)Price * amount;

    public override string ShortOfResourceMessage => Text(goods.IsForMoney ? MessageKey.SHOP_MONEY_LACK : MessageKey.SHOP_ITEM_LACK);

    public override string GetConfirmMessage(int amount) => goods.ExchangeUnitName is { Length: > 0 } unit
        ? Text(MessageKey.BUY_CONFIRMATION_UNIT_TEXT, ItemName, amount, Price * amount, unit, goods.ExchangeItemName)
        : Text(MessageKey.BUY_CONFIRMATION_MONEY_TEXT, ItemName, amount, Price * amount, goods.ExchangeItemName);

    public override IEnumerator CarryOut(int amount)
    {
        // Checked when the purchase is carried out, as the shop may have closed since the trade
        // was made.
        if (endTime < TimeManager.I.UtcNow())
        {
            Tell(OutOfTerm);
            yield break;
        }

        var request = NetworkManager.Request(new ShopBuyApi { Param = { ShopItemId = goods.ShopItemId, Num = amount } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        // Money and items come before the callback, so that whoever listens reads the new numbers.
        Take(response.User);
        GlobalDataManager.I.ItemManager.UpdateItemsData(response);
        onBuyComplete(Reloads, response);
        Tell(Text(MessageKey.BUY_CONFIRM_TEXT, ItemName, amount));
    }

    static GeneralItem ThingOf(ShopItemData goods) => new()
    {
        Category = goods.Master.Category, Type = goods.Master.Type, Id = goods.Master.ItemId, Amount = goods.UserCount, Rarity = (int)goods.CoreRarity,
    };
}

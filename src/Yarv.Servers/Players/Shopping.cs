using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the shops offer the player.</summary>
sealed class Shopping(Player player)
{
    WorldData World => player.Game.World;
    DateTime Now => player.Game.Clock.Now;

    public List<ShopData> Shops() =>
        [.. World.Shops.Values
            .Where(shop => IsOpen(shop.StartAt, shop.EndAt, shop.CondType))
            .Select(shop => new ShopData
            {
                ShopId = shop.Id,
                ShopItemData = [.. OffersOf(shop).Select(Offer)],
                ExchangeItem = shop.ExchangeItemId == 0 ? null : Held(shop.ExchangeItemId),
            })];

    IEnumerable<MasterShopItem> OffersOf(MasterShop shop) => World.ShopItems.Values.Where(offer =>
        offer.ShopId == shop.Id && IsOpen(offer.StartAt, offer.EndAt, offer.CondType));

    /// <summary>Nothing can fulfil a condition yet.</summary>
    bool IsOpen(DateTime start, DateTime end, UnlockTargetType condition) =>
        start <= Now && Now < end && condition == UnlockTargetType.None;

    ShopItemData Offer(MasterShopItem offer) => new()
    {
        ShopItemId = offer.Id,
        UserShopItem = Bought(offer),
        UserCount = player.Belongings.CountOf(offer.ItemId),
        HasPurchaseLimit = offer.PurchaseLimitDay > 0 || offer.UserPurchaseLimit > 0,
    };

    /// <summary>The count of the day starts anew when its time is up.</summary>
    UserShopItem Bought(MasterShopItem offer)
    {
        var bought = player.State.Purchases.Find(bought => bought.ShopItemId == offer.Id);
        var isToday = bought is not null && Now < bought.ResetPurchaseAt;
        return new()
        {
            ShopItemId = offer.Id,
            NumDay = isToday ? bought!.NumDay : (short)0,
            TotalNum = bought?.TotalNum ?? 0,
            TotalCount = bought?.TotalCount ?? 0,
            ResetPurchaseAt = offer.PurchaseLimitDay > 0 ? player.Game.Clock.NextDay : default,
            LastPurchasedAt = bought?.LastPurchasedAt ?? default,
        };
    }

    GeneralItem Held(int itemId) => ItemIds.Amount(itemId, player.Belongings.CountOf(itemId));
}

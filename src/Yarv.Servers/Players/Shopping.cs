/*
 * Builds the shop lists from the master data in World and carries out trades against the player's
 * State and Belongings. Shops and Buy go through the same IsOffered checks, so what the list
 * leaves out can't be bought either. State.Purchases holds one record per offer: Bought reads it,
 * MostOf turns it into a limit, and Buy replaces it. Stroke sets the recommendation that IsMet
 * reads, which opens the CharacterPopItem offers of that shop until the next day.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the shops offer the player, and what he does with it. Whatever can't be done is refused before anything changes hands.</summary>
sealed class Shopping(Player player)
{
    PlayerState State => player.State;
    WorldData World => player.Game.World;
    DateTime Now => player.Game.Clock.Now;

    public List<ShopData> Shops() =>
        [.. World.Shops.Values
            .Where(IsOffered)
            .Select(shop =>
            {
                // Read into a list once, because IsNew below goes through the same offers again.
                List<ShopItemData> goods = [.. OffersOf(shop).Select(Offer)];
                return new ShopData
                {
                    ShopId = shop.Id,
                    ShopItemData = goods,
                    ExchangeItem = shop.ExchangeItemId == 0 ? null : ItemIds.Amount(shop.ExchangeItemId, player.Belongings.CountOf(shop.ExchangeItemId)),
                    IsNew = goods.Exists(static offer => offer.IsNew),
                };
            })];

    public void Buy(int offerId, int amount)
    {
        // The offer and its shop are both checked again, since either may have closed after the
        // client fetched the list.
        if (!World.ShopItems.TryGetValue(offerId, out var offer) || !World.Shops.TryGetValue(offer.ShopId, out var shop)
            || !IsOffered(shop) || !IsOffered(offer))
            throw new Refusal(StatusCode.ErrShopNotSell, "その商品は、もう売っていません。");
        // A fresh record, not the one in State, so a refusal below leaves the stored counts alone.
        var bought = Bought(offer);
        if (amount < 1 || amount > MostOf(offer, bought))
            throw new Refusal(StatusCode.ErrShopOverSellLimit, "その数は買えません。");
        if (offer.Category == ItemCategory.Equipment && amount > player.Belongings.RoomForPieces)
            throw new Refusal(StatusCode.ErrItemOverInventory, "もちものがいっぱいです。\n装備を売るか、交換してください。");
        // The last check and the first change: Pay throws before it takes anything. The product is
        // a long because price times amount may exceed an int.
        Pay(shop.ExchangeItemId, (long)offer.Price * amount);

        // NumDay and TotalNum grow by the pieces, TotalCount by one per purchase: buying 3 and
        // then 2 on the same day gives 5, 5 and 2. Both totals stop at 32,767 instead of wrapping
        // round.
        bought.NumDay += (short)amount;
        bought.TotalNum = (short)Math.Min(bought.TotalNum + amount, short.MaxValue);
        bought.TotalCount = (short)Math.Min(bought.TotalCount + 1, short.MaxValue);
        (bought.ResetPurchaseAt, bought.LastPurchasedAt) = (player.Game.Clock.NextDay, Now);
        // The old record must go, or Find would keep returning it with the old counts.
        State.Purchases.RemoveAll(purchase => purchase.ShopItemId == offer.Id);
        State.Purchases.Add(bought);
        player.Gifts.Give(ItemIds.Amount(offer.ItemId, amount));
    }

    public void Sell(UserGeneralItem sold)
    {
        // A missing master entry or any other category gives price 0 and false, which is refused
        // below. For equipment, FreePiece runs inside the guard, so a missing, locked or worn
        // piece throws right here, and the kind comes from the stored piece, not from the
        // request's TypeId.
        var (price, isSell) = sold.Category switch
        {
            ItemCategory.Item when World.Items.TryGetValue(sold.TypeId, out var item) => (item.Sell, item.IsSell),
            ItemCategory.Food when World.Foods.TryGetValue(sold.TypeId, out var food) => (food.Sell, food.IsSell),
            ItemCategory.Equipment when World.Equipments.TryGetValue(FreePiece(sold.Id).EquipmentId, out var piece) => (piece.Sell, piece.IsSell),
            _ => default,
        };
        if (!isSell)
            throw new Refusal(StatusCode.ErrItemCanNotDiscard, "それは売れません。");
        if (sold.Category == ItemCategory.Equipment)
            State.Equipments.RemoveAll(piece => piece.Id == sold.Id);
        else if (sold.Amount < 1 || sold.Amount > player.Belongings.CountOf(sold.TypeId))
            throw new Refusal(StatusCode.ErrItemNotPossessionNum, "そんなに持っていません。");
        else
            player.Belongings.Take(sold.TypeId, sold.Amount);
        // A piece of equipment is sold by its Id and counts as one, whatever Amount says.
        var count = sold.Category == ItemCategory.Equipment ? 1 : sold.Amount;
        // Added up as a long and then capped; what is above the cap is lost. With a cap of 1,000,
        // a player who has 900 and sells 3 at 50 ends with 1,000, not 1,050.
        State.Money = (int)Math.Min(State.Money + (long)price * count, World[GeneralParamsGroupId.MaxMoney]);
    }

    /// <summary>Gives a piece of equipment for medals.</summary>
    public void Swap(UserGeneralItem given)
    {
        var piece = FreePiece(given.Id);
        var (master, rate) = (World.Equipments[piece.EquipmentId], World.SwapRate);
        int[] worth = [rate.RarityNum1, rate.RarityNum2, rate.RarityNum3, rate.RarityNum4, rate.RarityNum5];
        // Rarity 1 reads index 0. A rarity outside 1 to 5 yields 0 from ElementAtOrDefault, and 0
        // is refused just like a piece that isn't for swapping.
        if (!master.IsSwap || worth.ElementAtOrDefault(master.Rarity - 1) is not (> 0 and var amount))
            throw new Refusal(StatusCode.ErrItemNotSawp, "それは交換できません。");
        State.Equipments.Remove(piece);
        player.Gifts.Give(ItemIds.Amount(rate.ItemId, amount));
    }

    /// <summary>The keeper likes to be stroked. Once a day she fetches what she recommends.</summary>
    /// <returns>Whether there is something new.</returns>
    public bool Stroke(int shopId)
    {
        if (IsRecommending(shopId) || !World.ShopItems.Values.Any(offer => offer.ShopId == shopId && offer.CondType == UnlockTargetType.CharacterPopItem))
            return false;
        // All shops share one end time. Without clearing the list first, moving that time on would
        // bring back the shops of an earlier day.
        if (Now >= State.RecommendedUntil)
            State.RecommendingShopIds.Clear();
        State.RecommendingShopIds.Add(shopId);
        State.RecommendedUntil = player.Game.Clock.NextDay;
        return true;
    }

    /// <summary>
    /// The limit per purchase doesn't count here; only those that earlier purchases use up do.
    /// </summary>
    static bool IsLimited(MasterShopItem offer) => offer.PurchaseLimitDay > 0 || offer.UserPurchaseLimit > 0;

    bool IsRecommending(int shopId) => Now < State.RecommendedUntil && State.RecommendingShopIds.Contains(shopId);

    IEnumerable<MasterShopItem> OffersOf(MasterShop shop) => World.ShopItems.Values.Where(offer => offer.ShopId == shop.Id && IsOffered(offer));

    bool IsOffered(MasterShop shop) => IsNow(shop.StartAt, shop.EndAt) && IsMet(shop.CondType, shop.CondValue, shop.Id);

    bool IsOffered(MasterShopItem offer) => IsNow(offer.StartAt, offer.EndAt) && IsMet(offer.CondType, offer.CondValue, offer.ShopId);

    /// <summary>
    /// The start belongs to the period, the end doesn't, so periods that follow on from each other
    /// never overlap.
    /// </summary>
    bool IsNow(DateTime start, DateTime end) => start <= Now && Now < end;

    /// <summary>
    /// Conditions other than these two count as met.
    /// </summary>
    bool IsMet(UnlockTargetType condition, int value, int shopId) => condition switch
    {
        UnlockTargetType.Quest => State.ClearedQuestIds.Contains(value),
        UnlockTargetType.CharacterPopItem => IsRecommending(shopId),
        _ => true,
    };

    ShopItemData Offer(MasterShopItem offer)
    {
        var bought = Bought(offer);
        return new()
        {
            ShopItemId = offer.Id,
            UserShopItem = bought,
            UserCount = player.Belongings.CountOf(offer.ItemId),
            IsNew = offer.CondType == UnlockTargetType.CharacterPopItem && bought.TotalNum == 0,
            HasPurchaseLimit = IsLimited(offer),
        };
    }

    /// <summary>The count of the day starts anew when its time is up.</summary>
    UserShopItem Bought(MasterShopItem offer)
    {
        var bought = State.Purchases.Find(bought => bought.ShopItemId == offer.Id);
        var isToday = bought is not null && Now < bought.ResetPurchaseAt;
        // Nothing is written to State here. Without a daily limit the reset time is left at
        // default, but Buy sets it to the next day before storing, so NumDay runs out in either
        // case.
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

    /// <summary>How many the player may buy at once.</summary>
    int MostOf(MasterShopItem offer, UserShopItem bought)
    {
        // PurchaseLimitOne always applies, while 0 in either of the other limits means there is
        // none. With 10 at once, 5 a day and 3 bought today, 2 are left. The result may be 0 or
        // less, and Buy then refuses every amount.
        var most = offer.PurchaseLimitOne;
        if (offer.PurchaseLimitDay > 0)
            most = Math.Min(most, offer.PurchaseLimitDay - bought.NumDay);
        if (offer.UserPurchaseLimit > 0)
            most = Math.Min(most, offer.UserPurchaseLimit - bought.TotalNum);
        // One who already has a stamp or a permanent recipe gets 0 here, and nobody can buy two at
        // once.
        var isUnique = offer.Category == ItemCategory.Stamp || World.Recipes.GetValueOrDefault(offer.ItemId) is { IsPermanent: true };
        return isUnique ? Math.Min(most, 1 - player.Belongings.CountOf(offer.ItemId)) : most;
    }

    /// <param name="itemId">0 for money.</param>
    void Pay(int itemId, long price)
    {
        // Compared as long before the casts below: a price that passes is no higher than an int
        // holding, so it fits.
        if (price > (itemId == 0 ? State.Money : player.Belongings.CountOf(itemId)))
            throw new Refusal(StatusCode.ErrShopNotEnoughMoney, itemId == 0 ? "オンブーが足りません。" : "交換するものが足りません。");
        if (itemId == 0)
            State.Money -= (int)price;
        else
            player.Belongings.Take(itemId, (int)price);
    }

    /// <summary>A piece that the player can part with.</summary>
    UserEquipment FreePiece(long id)
    {
        // Sell and Swap both come through here before they remove a piece, so these refusals hold
        // for both.
        var piece = State.Equipments.Find(piece => piece.Id == id) ?? throw new Refusal(StatusCode.ErrEquipmentNotExist, "その装備は、もう持っていません。");
        if (piece.IsLock > 0)
            throw new Refusal(StatusCode.ErrShopNotSellByLock, "お気に入りの装備は、手ばなせません。");
        if (piece.EquipedCharaId > 0)
            throw new Refusal(StatusCode.ErrShopNotSellByEquip, "だれかが着けている装備は、手ばなせません。");
        return piece;
    }
}

using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What follows from the servers' records of shops and goods together with the tables. Screens take only those that the tables know.</summary>
public static class ShopDataExtensions
{
    public const int MoneyIcon = 10000000;

    const string MoneyName = "オンブー";
    const string MedalUnit = "枚";

    static MasterDataManager Masters => MasterDataManager.I;

    extension(ShopData shop)
    {
        public MasterShop Master => Masters.MasterShops.Get(shop.ShopId)!;

        /// <summary>Of what is paid with here.</summary>
        public int IconId => IconOf(shop.ExchangeItem?.Id ?? 0);

        public bool CheckOutOfTerm() => shop.Master.EndAt < TimeManager.I.UtcNow();
    }

    extension(ShopItemData goods)
    {
        public MasterShopItem Master => Masters.MasterShopItems.Get(goods.ShopItemId)!;

        public MasterShop MasterShop => Masters.MasterShops.Get(goods.Master.ShopId)!;

        /// <summary>Of what is paid with.</summary>
        public int IconId => IconOf(goods.MasterShop.ExchangeItemId);

        public string ExchangeItemName => goods.IsForMoney ? MoneyName : Masters.GetMasterDataItem(goods.MasterShop.ExchangeItemId)?.Name ?? "";

        /// <summary>The word that counts what is paid with; empty for what is counted without one.</summary>
        public string ExchangeUnitName => ItemRules.GetItemSubCategory(goods.MasterShop.ExchangeItemId) == ItemSubCategory.Medal ? MedalUnit : "";

        public bool IsForMoney => goods.MasterShop.ExchangeItemId == 0;

        /// <summary>Nobody needs a second one: stamps, and recipes that never run out.</summary>
        public bool IsUnique => goods.Master.Category == ItemCategory.Stamp
            || goods.Master.Category == ItemCategory.Recipe && Masters.GetMasterRecipe(goods.Master.ItemId) is { IsPermanent: true };

        /// <summary>How many the player may still buy; −1 for any number.</summary>
        public int RemainCount()
        {
            if (goods.IsUnique && goods.UserCount > 0)
                return 0;
            var (everLimit, dayLimit) = (goods.Master.UserPurchaseLimit, goods.Master.PurchaseLimitDay);
            if (everLimit < 1 && dayLimit < 1)
                return -1;
            var ever = everLimit < 1 ? int.MaxValue : everLimit - (goods.UserShopItem?.TotalNum ?? 0);
            var today = dayLimit < 1 ? int.MaxValue : dayLimit - (goods.UserShopItem?.NumDay ?? 0);
            return Math.Max(Math.Min(ever, today), 0);
        }

        public bool IsValidResetTime => goods.UserShopItem?.ResetPurchaseAt > new DateTime(2000, 1, 1);

        /// <summary>Sold out for today, but not for ever.</summary>
        public bool ResettableLimit => goods.IsValidResetTime
            && (goods.Master.UserPurchaseLimit < 1 || goods.UserShopItem.TotalNum < goods.Master.UserPurchaseLimit);
    }

    static int IconOf(int itemId) => itemId == 0 ? MoneyIcon : Masters.GetMasterDataItem(itemId)?.IconId ?? MoneyIcon;
}

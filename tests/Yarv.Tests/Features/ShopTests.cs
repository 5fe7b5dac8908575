/*
 * Checks how many of an offer a player may buy and which tabs a shop shows. The purchase tests
 * share one offer and one ShopItemData, joined by the id 1; they change both and then read
 * RemainCount and a trade made by Buy. The offer is put into the master table before the tests
 * change it, so they rely on the table handing out that same object. The tab test uses neither and
 * drives a ShopTabGroup through SetCategories and OnClickTab.
 */
using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ShopTests : ServiceTest
{
    const int Food = 800000101, Stamp = 300000101;

    readonly MasterShopItem offer = new() { Id = 1, ShopId = 1, Category = ItemCategory.Food, ItemId = Food, Price = 100, PurchaseLimitOne = 10 };
    readonly ShopItemData goods = new() { ShopItemId = 1, UserShopItem = new UserShopItem() };

    public ShopTests()
    {
        MasterDataManager.CreateObject().MasterShops.Set([new() { Id = 1 }]);
        MasterDataManager.I.MasterShopItems.Set([offer]);
        MessageManager.CreateObject();
        TimeManager.CreateObject();
    }

    /// <param name="ever">What the player may buy ever, and a day.</param>
    [Theory]
    [InlineData(250, 100, 0, 0, 0, 0, -1, 2)]
    [InlineData(5000, 100, 0, 0, 0, 0, -1, 10)]
    [InlineData(50, 100, 0, 0, 0, 0, -1, 1)]
    [InlineData(50, 0, 0, 0, 0, 0, -1, 10)]             // for nothing
    [InlineData(5000, 100, 5, 3, 0, 0, 2, 2)]
    [InlineData(5000, 100, 5, 3, 1, 0, 1, 1)]
    [InlineData(5000, 100, 5, 5, 3, 0, 0, 10)]          // sold out: nobody gets to the dialog
    [InlineData(5000, 100, 5, 1, 3, 4, 0, 10)]
    public void Money_and_limits_say_how_many_can_be_bought(int money, int price, int ever, int total, int aDay, int today, int remaining, int most)
    {
        (offer.Price, offer.UserPurchaseLimit, offer.PurchaseLimitDay) = (price, ever, aDay);
        (goods.UserShopItem.TotalNum, goods.UserShopItem.NumDay) = ((short)total, (short)today);
        // A remainder of -1 means no limit, otherwise the smaller one counts: 5 - 3 = 2 ever and 1
        // - 0 = 1 today give 1. With 4 of 3 bought today it stays at 0, as -1 would read as
        // unlimited.
        Assert.Equal((remaining, most), (goods.RemainCount(), Buy(money).MostAtOnce));
        // MostAtOnce does not fall below 1, so with 50 for a price of 100 it is IsShortOfMoney
        // that tells.
        Assert.Equal(money < price, Buy(money).IsShortOfMoney(1));
    }

    [Fact]
    public void Nobody_needs_a_second_stamp_and_missing_counters_count_nothing()
    {
        (offer.Category, offer.ItemId, offer.UserPurchaseLimit, goods.UserShopItem) = (ItemCategory.Stamp, Stamp, 3, null!);
        // A stamp is held to 1 at once although the limit leaves 3 and the money would pay for
        // more.
        Assert.Equal((3, 1), (goods.RemainCount(), Buy(5000).MostAtOnce));
        // Owning the stamp brings the remainder from 3 to 0, whatever the counters say.
        goods.UserCount = 1;
        Assert.Equal(0, goods.RemainCount());
    }

    [Fact]
    public void Only_tabs_with_goods_are_there_and_the_chosen_one_stays_while_it_has_some()
    {
        var group = new SceneObject("tabs").Add<ShopTabGroup>();
        group.Tabs = Array.ConvertAll([ShopItemCategory.Food, ShopItemCategory.Item, ShopItemCategory.Recipe], category =>
        {
            var tab = new SceneObject($"{category}", group.Transform).Add<ItemSortToggleButton>();
            (tab.Value, tab.OnLook, tab.OffLook) = ((int)category, new SceneObject("on"), new SceneObject("off"));
            return tab;
        });

        group.SetCategories([ShopItemCategory.Recipe, ShopItemCategory.Item], false);
        // The order of the tabs decides, not that of the list: Item comes before Recipe.
        Assert.Equal((ShopItemCategory.Item, false), (group.CurrentCategory, group.Tabs[0].Object.Active));
        group.OnClickTab(group.Tabs[2]);
        group.SetCategories([ShopItemCategory.Food, ShopItemCategory.Recipe], true);
        Assert.Equal(ShopItemCategory.Recipe, group.CurrentCategory);
        group.SetCategories([ShopItemCategory.Food], true);
        Assert.Equal(ShopItemCategory.Food, group.CurrentCategory);
        // No tab stands for weapons, and still the category becomes the current one.
        group.SetCategories([ShopItemCategory.Weapon], true);
        Assert.Equal(ShopItemCategory.Weapon, group.CurrentCategory);
    }

    /// <summary>
    /// Makes a new trade at each call, as the tests change offer and goods in between.
    /// </summary>
    BuyTrade Buy(int money) => new(goods, DateTime.MaxValue, money, static (_, _) => { });
}

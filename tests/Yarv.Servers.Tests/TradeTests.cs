/*
 * Puts a player before two small shops and checks what purchases, sales and swaps do to the money,
 * the medals, the pieces and the inventory list. The constructor writes the tables and then
 * registers the player; xUnit makes a new instance for each test and data row, so each has a
 * player of its own. The sums rest on a beginning with 1000 money, five onigiri and one worn
 * sword. Tests that span days move the clock themselves.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Buying, selling, swapping, and what the inventory tells of it.</summary>
public sealed class TradeTests : RuleTest
{
    const int Onigiri = 800000101, Sword = 601000101, Stone = 601000201, Medal = 201000101, Recipe = 500000201;
    const int Food = 10, DayFood = 11, Weapon = 12, Permanent = 13, Recommended = 14, MedalFood = 20;

    readonly Player player;

    public TradeTests()
    {
        var always = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        World.WriteTable<MasterShop>("Shop", new() { Id = 1, EndAt = always }, new() { Id = 2, EndAt = always, ExchangeItemId = Medal });
        World.WriteTable("ShopItem",
            Offer(Food, 1, Onigiri, 100), Offer(DayFood, 1, Onigiri, 1, aDay: 3), Offer(Weapon, 1, Sword, 10), Offer(Permanent, 1, Recipe, 10),
            Offer(Recommended, 1, Onigiri, 5, condition: UnlockTargetType.CharacterPopItem), Offer(MedalFood, 2, Onigiri, 2));
        World.WriteTable<MasterFood>("Food", new MasterFood { Id = Onigiri, Sell = 7, IsSell = true });
        World.WriteTable<MasterEquipment>("Equipment",
            new() { Id = (int)InvisibleFashion.InvisibleFashionHead },
            new() { Id = (int)InvisibleFashion.InvisibleFashionBody },
            new() { Id = Sword, WeaponType = 1, Rarity = 2, Sell = 30, IsSell = true, IsSwap = true, BaseParams = new() { Atk = 20 } },
            new() { Id = Stone, WeaponType = 1, Rarity = 9, IsSwap = true, ElementType = ElementType.Fire, BaseParams = new() { Atk = 22 } });
        // The sword has one slot, and effect 9 with 400 at its first level is what the sorting
        // test counts as 4 more attack.
        World.WriteTable<MasterGrowEquipmentTree>("GrowEquipmentTree", new MasterGrowEquipmentTree { Id = 1, EquipmentId = Sword, EnchantFrameNum = 1, EnchantGroupId = 5, MaxLevel = 2 });
        World.WriteTable<MasterGrowEquipmentEnchantGroup>("GrowEquipmentEnchantGroup",
            new() { Id = 1, EnchantGroupId = 5, Level = 1, EnchantEffectId = 9, EnchantEffectArg = 400 },
            new() { Id = 2, EnchantGroupId = 5, Level = 2, EnchantEffectId = 9, EnchantEffectArg = 400 });
        World.WriteTable<MasterEnchantEffect>("EnchantEffect", new MasterEnchantEffect { Id = 9, Param2 = 0, Param3 = 3 });
        World.WriteRows(new SwapRarityRate { ItemId = Medal, RarityNum2 = 3 });

        player = Register();
    }

    /// <summary>
    /// The money is what is left of 1000: ten foods at 100 leave 0, three at 1 leave 997. MedalFood
    /// is refused although there is money, since its shop takes medals and the player has none.
    /// </summary>
    [Theory]
    [InlineData(Food, 10, 0)]
    [InlineData(Food, 11, null)]            // more than there is money for
    [InlineData(Food, 0, null)]
    [InlineData(DayFood, 3, 997)]
    [InlineData(DayFood, 4, null)]
    [InlineData(Weapon, 2, 980)]
    [InlineData(Weapon, 3, null)]           // more than there is room for
    [InlineData(Permanent, 1, 990)]
    [InlineData(Permanent, 2, null)]
    [InlineData(Recommended, 1, null)]
    [InlineData(MedalFood, 1, null)]
    [InlineData(99, 1, null)]
    public void A_purchase_is_paid_for_or_refused(int offer, int amount, int? money)
    {
        // Null stands for a refusal, after which the money must still be the full 1000: a refused
        // purchase takes nothing.
        if (money is null)
            Assert.Throws<Refusal>(() => player.Shopping.Buy(offer, amount));
        else
            player.Shopping.Buy(offer, amount);
        Assert.Equal(money ?? 1000, player.State.Money);
    }

    [Fact]
    public void Daily_limits_end_with_the_day()
    {
        player.Shopping.Buy(DayFood, 3);
        Assert.Throws<Refusal>(() => player.Shopping.Buy(DayFood, 1));
        Clock.Now += TimeSpan.FromDays(1);
        player.Shopping.Buy(DayFood, 1);
        // Three onigiri on the first day and one on the second join the five from the beginning;
        // the refused one isn't counted.
        Assert.Equal(5 + 4, player.Belongings.CountOf(Onigiri));
    }

    [Fact]
    public void A_keeper_recommends_something_once_a_day()
    {
        // The array is evaluated from left to right, so only the first stroke of the day brings a
        // recommendation.
        Assert.Equal([true, false, false], [player.Shopping.Stroke(1), player.Shopping.Stroke(1), player.Shopping.Stroke(2)]);
        Assert.Contains(player.Shopping.Shops()[0].ShopItemData, goods => goods is { ShopItemId: Recommended, IsNew: true });
        Clock.Now += TimeSpan.FromDays(1);
        // The recommendation has ended with its day, and the offer stays away until a stroke
        // succeeds again.
        Assert.DoesNotContain(player.Shopping.Shops()[0].ShopItemData, goods => goods.ShopItemId == Recommended);
        Assert.True(player.Shopping.Stroke(1));
    }

    [Fact]
    public void Favourites_and_what_somebody_wears_stay()
    {
        // This sword came with the registration and is refused for being worn; the second one is
        // worn by nobody and is refused only for its lock.
        var worn = player.State.Equipments.Find(piece => piece.EquipmentId == Sword)!;
        var favourite = player.Belongings.AddPiece(Sword)!;
        favourite.IsLock = 1;
        foreach (var piece in new[] { worn, favourite })
        {
            Assert.Throws<Refusal>(() => player.Shopping.Sell(Owned(piece)));
            Assert.Throws<Refusal>(() => player.Shopping.Swap(Owned(piece)));
        }

        favourite.IsLock = 0;
        player.Shopping.Sell(Owned(favourite));
        Assert.Equal((1030, 0), (player.State.Money, player.State.Equipments.Count(piece => piece.Id == favourite.Id)));
    }

    /// <summary>
    /// Five onigiri at 7 bring 35. A sixth isn't there, and selling none is refused as well.
    /// </summary>
    [Theory]
    [InlineData(5, 1035)]
    [InlineData(6, null)]
    [InlineData(0, null)]
    public void Only_what_is_there_is_sold(int amount, int? money)
    {
        var food = new UserGeneralItem { Category = ItemCategory.Food, TypeId = Onigiri, Amount = amount };
        if (money is null)
            Assert.Throws<Refusal>(() => player.Shopping.Sell(food));
        else
            player.Shopping.Sell(food);
        Assert.Equal(money ?? 1000, player.State.Money);
    }

    [Fact]
    public void Swapped_pieces_bring_medals_by_their_stars()
    {
        player.Shopping.Swap(Owned(player.Belongings.AddPiece(Sword)!));
        // The stone's own row allows a swap, yet its nine stars have no rate, since the table
        // fills only RarityNum2.
        Assert.Throws<Refusal>(() => player.Shopping.Swap(Owned(player.Belongings.AddPiece(Stone)!)));
        Assert.Equal(3, player.Belongings.CountOf(Medal));
        Assert.Equal([InventoryType.Weapon, InventoryType.ValuableItem], player.State.UnreadInventory);
    }

    [Fact]
    public void The_inventory_sorts_by_strength_with_growth_and_leaves_out_what_is_filtered()
    {
        player.Belongings.AddPiece(Stone);
        player.Belongings.AddPiece(Sword)!.EnchantSlotLevel1 = 1;
        var wish = new ItemListApiParam { InventoryType = (int)InventoryType.Weapon, SortType = SortType.Attack, OrderType = OrderType.Desc };
        // The new sword has 20 + 4 for its slot, the stone 22, and the worn sword 20. Without
        // growth the stone would come first.
        Assert.Equal([24, 22, 20], player.Inventory.List(wish).UserEquipments.Select(piece => piece.BaseParams!.Atk + 4 * piece.EnchantSlotLevel1));
        wish.OffNarrowingElementTypes = [(int)ElementType.Fire];
        Assert.Equal(2, player.Inventory.List(wish).UserEquipments.Count);
    }

    /// <summary>
    /// A daily limit of 0 means none: ten foods can be bought in one go. PurchaseLimitOne lies
    /// above the amounts tried, so it is never the cause of a refusal.
    /// </summary>
    static MasterShopItem Offer(int id, int shop, int item, int price, int aDay = 0, UnlockTargetType condition = UnlockTargetType.None) => new()
    {
        Id = id, ShopId = shop, ItemId = item, Category = ItemIds.Category(item), Type = ItemIds.Kind(item), Price = price, PurchaseLimitOne = 20,
        PurchaseLimitDay = aDay, CondType = condition, EndAt = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc),
    };

    static UserGeneralItem Owned(UserEquipment piece) => new() { Category = ItemCategory.Equipment, Id = piece.Id, TypeId = piece.EquipmentId, Amount = 1 };
}

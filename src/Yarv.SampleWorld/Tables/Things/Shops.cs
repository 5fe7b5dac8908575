/*
 * Builds the rows of the shops and of the goods that they sell. Shelves holds the goods by shop
 * and tab; Offers flattens it into one numbered run and joins to each good its limits, its
 * condition and its category, which come from the item's id. Rows makes the shops themselves
 * through Shop, and an offer finds its shop by the shop's number. Purchase ids hang on the order
 * of Shelves, so that order is data too. Rows and Offers build new objects whenever they are read.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ShopItemCategory;

namespace Yarv.SampleWorld;

/// <summary>The shops and their goods. A single shop would open without the list of shops.</summary>
static class Shops
{
    /// <summary>
    /// Besides being the shop's id, the number picks its background and button image, its place in
    /// the list and the hundreds of its offers' ids.
    /// </summary>
    public const int Kiosk = 1;
    public const int ArtShop = 2;

    /// <summary>Takes the medals that events, and pieces that are swapped, bring.</summary>
    public const int MedalShop = 3;

    /// <summary>
    /// A shop and tab may have several shelves, as the kiosk's Food and Limited have at the end;
    /// their offers differ only in number. The spread adds one good for each weapon type, so a new
    /// type there moves the ids of all goods behind it. First gives the dipped spear and rod, which
    /// have other ids than the plain ones, so the two prices don't meet on one item.
    /// </summary>
    static readonly (int Shop, ShopItemCategory Tab, (int Item, int Price)[] Goods)[] Shelves =
    [
        (Kiosk, Food, [(Foods.Onigiri, 20), (Foods.NoodleBread, 50), (Foods.Croquette, 60), (Foods.Milk, 40), (Foods.Candy, 8)]),
        (Kiosk, Item, [(Materials.Bread, 15), (Materials.Cloth, 12), (Materials.Cord, 10), (Materials.Chopsticks, 8), (Materials.Cardboard, 10)]),
        (Kiosk, Limited,
        [
            (Foods.Pudding, 80), (Clothes.Beret, 200), (Clothes.YellowHat, 300), (Clothes.Uniform, 400), (Clothes.Hoodie, 500),
            (Foods.MelonBread, 30),
        ]),
        (Kiosk, Recipe, [(Recipes.LunchBox, 150), (Recipes.Apron, 250), (Recipes.Flower, 40)]),
        (ArtShop, Food, [(Foods.VioletInk, 50)]),
        (ArtShop, Item,
        [
            (Materials.DrawingPaper, 10), (Materials.Paint, 30), (Weapons.First(WeaponType.Spear), 300), (Weapons.First(WeaponType.Rod), 300),
            .. WeaponTypes.All.Select(type => (Weapons.Plain(type), 400)),
        ]),
        (ArtShop, Limited, [(Materials.InkPad, 12)]),
        (ArtShop, Recipe, [(Recipes.MasterPencil, 800), (Recipes.MasterBrush, 800)]),
        (MedalShop, Item, [(Materials.GoldPin, 1), (Materials.CrayonStone, 1), (Materials.GoldOrigami, 8)]),
        (MedalShop, Limited, [(Clothes.FlowerCrown, 12), (Stamps.Id(10), 3)]),
        (MedalShop, Recipe, [(Recipes.BoxArmour, 6), (Recipes.Crown, 8)]),

        // Players' purchases go by the place of the goods in this list, so new ones come last.
        (Kiosk, Limited, [(Clothes.PlaneHoodie, 800)]),
        (Kiosk, Food, [(Foods.Feast, 200)]),
    ];

    /// <summary>What a player gets in a day, and ever.</summary>
    static readonly Dictionary<int, (int ADay, int Ever)> Limits = new()
    {
        [Foods.Pudding] = (3, 30),
        [Foods.MelonBread] = (5, 0),
        [Materials.InkPad] = (5, 0),
        [Materials.GoldOrigami] = (1, 0),
        [Clothes.FlowerCrown] = (0, 1),
    };

    /// <summary>The keeper fetches them only for who is kind to her.</summary>
    static readonly int[] Recommended = [Foods.MelonBread, Materials.InkPad];

    /// <summary>
    /// Only the medal shop is of the Exchange type, which makes Shop set the medal as its currency.
    /// </summary>
    public static IReadOnlyList<MasterShop> Rows =>
    [
        Shop(Kiosk, ShopType.Buy, "売店", Staff.Chiyo, 0xE2553F),
        Shop(ArtShop, ShopType.Buy, "画材屋", Staff.Kei, 0x7A5BB8),
        Shop(MedalShop, ShopType.Exchange, "メダル交換所", Staff.Zara, 0x1B9C96),
    ];

    /// <summary>A piece is worth so many medals, by its stars.</summary>
    public static SwapRarityRate SwapRate => new()
    {
        ItemId = Keepsakes.FestivalMedal, RarityNum1 = 1, RarityNum2 = 2, RarityNum3 = 4, RarityNum4 = 8, RarityNum5 = 15,
    };

    /// <summary>
    /// The index runs on through all shelves and doesn't start again for each shop: the violet ink
    /// comes twentieth, at index 19, and gets id 2 * 100 + 19 + 1 = 220 and SortNum 81. Ids stay
    /// distinct as long as there are at most 100 goods. What is missing from Limits gets 0 for both
    /// the day and ever, the same 0 that stands there for the side without a limit. Food and
    /// materials sell up to 20 at once, all else singly.
    /// </summary>
    public static IEnumerable<MasterShopItem> Offers => Shelves
        .SelectMany(shelf => shelf.Goods, static (shelf, goods) => (shelf.Shop, shelf.Tab, goods.Item, goods.Price))
        .Select(static (offer, index) => new MasterShopItem
        {
            Id = offer.Shop * 100 + index + 1,
            ShopId = offer.Shop,
            Category = ItemIds.Category(offer.Item),
            Type = ItemIds.Kind(offer.Item),
            ItemId = offer.Item,
            Price = offer.Price,
            PurchaseLimitOne = ItemIds.Category(offer.Item) is ItemCategory.Food or ItemCategory.Item ? 20 : 1,
            PurchaseLimitDay = Limits.GetValueOrDefault(offer.Item).ADay,
            UserPurchaseLimit = Limits.GetValueOrDefault(offer.Item).Ever,
            CondType = Recommended.Contains(offer.Item) ? UnlockTargetType.CharacterPopItem : UnlockTargetType.None,
            SortNum = 100 - index,
            StartAt = Calendar.Start,
            EndAt = Calendar.End,
            ShopItemCategory = offer.Tab,
        });

    /// <summary>
    /// The footer's colour is packed as 0xRRGGBB, and each cast keeps the lowest eight bits:
    /// 0xE2553F gives 226, 85 and 63. The keeper must be in Staff.All exactly once, or Single
    /// throws. SortNum falls as the id rises, 9 for the kiosk and 7 for the medal shop.
    /// </summary>
    static MasterShop Shop(int id, ShopType type, string name, int keeper, int footer) => new()
    {
        Id = id,
        ShopType = type,
        Name = name,
        BaseCharaId = Staff.All.Single(person => person.Id == keeper).BaseCharacter,
        BackgroundId = id,
        ButtonImageId = id,
        LimitTextR = 255, LimitTextG = 255, LimitTextB = 255,
        FooterR = (byte)(footer >> 16), FooterG = (byte)(footer >> 8), FooterB = (byte)footer,
        SortNum = 10 - id,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ExchangeItemId = type == ShopType.Exchange ? Keepsakes.FestivalMedal : 0,
        ResetTime = Calendar.Start,
        TopLimitTextR = 59, TopLimitTextG = 58, TopLimitTextB = 74,
        NewsUrl = id == Kiosk ? "/pages/event.html" : "",
    };
}

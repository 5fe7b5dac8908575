using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The two shops and their goods. A single shop would open without the list of shops.</summary>
static class Shops
{
    public const int Kiosk = 1;
    public const int ArtShop = 2;

    static readonly (int Shop, int Item, int Price, int AtOnce, int ADay, ShopItemCategory Tab)[] Goods =
    [
        (Kiosk, Foods.Onigiri, 20, 10, 0, ShopItemCategory.Food),
        (Kiosk, Foods.NoodleBread, 50, 10, 0, ShopItemCategory.Food),
        (Kiosk, Foods.Milk, 40, 10, 0, ShopItemCategory.Food),
        (Kiosk, Foods.Pudding, 80, 1, 3, ShopItemCategory.Limited),
        (Kiosk, Materials.Bread, 15, 10, 0, ShopItemCategory.Item),
        (Kiosk, Clothes.YellowHat, 300, 1, 0, ShopItemCategory.Limited),
        (Kiosk, Clothes.Hoodie, 500, 1, 0, ShopItemCategory.Limited),
        (ArtShop, Foods.VioletInk, 50, 10, 0, ShopItemCategory.Food),
        (ArtShop, Materials.DrawingPaper, 10, 20, 0, ShopItemCategory.Item),
        (ArtShop, Materials.Paint, 30, 10, 0, ShopItemCategory.Item),
        (ArtShop, Recipes.MasterBrush, 800, 1, 0, ShopItemCategory.Recipe),
        (ArtShop, Weapons.Plain(WeaponType.LargeSword), 400, 1, 0, ShopItemCategory.Item),
    ];

    public static IReadOnlyList<MasterShop> Rows =>
    [
        Shop(Kiosk, "売店", Staff.Chiyo, 0xE2553F),
        Shop(ArtShop, "画材屋", Staff.Kei, 0x1B9C96),
    ];

    public static IEnumerable<MasterShopItem> Offers => Goods.Select((offer, index) => new MasterShopItem
    {
        Id = offer.Shop * 100 + index + 1,
        ShopId = offer.Shop,
        Category = ItemIds.Category(offer.Item),
        Type = ItemIds.Kind(offer.Item),
        ItemId = offer.Item,
        Price = offer.Price,
        PurchaseLimitOne = offer.AtOnce,
        PurchaseLimitDay = offer.ADay,
        SortNum = 100 - index,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ShopItemCategory = offer.Tab,
    });

    static MasterShop Shop(int id, string name, int keeper, int footer) => new()
    {
        Id = id,
        ShopType = ShopType.Buy,
        Name = name,
        BaseCharaId = Staff.All.Single(person => person.Id == keeper).BaseCharacter,
        BackgroundId = id,
        ButtonImageId = id,
        LimitTextR = 255, LimitTextG = 255, LimitTextB = 255,
        FooterR = (byte)(footer >> 16), FooterG = (byte)(footer >> 8), FooterB = (byte)footer,
        SortNum = 10 - id,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ResetTime = Calendar.Start,
        TopLimitTextR = 59, TopLimitTextG = 58, TopLimitTextB = 74,
    };
}

/*
 * Opens the inventory, the shops and the choice of material on a trial stage, filled with made-up
 * belongings. Inventory and Shops first call Answer, which registers replies for the web calls by
 * path, and then open their panel. Picking needs no replies, since it hands its pieces straight to
 * the panel. The pieces and goods are drawn from the sample master tables, and their flags follow
 * from their position in the list, so each run shows the same mixture.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What the player owns and can buy.</summary>
static class BelongingsExhibits
{
    public static void Inventory(Stage stage) => TrialStage.Open(stage, () =>
    {
        // Registered before the panel exists, so that its requests find a reply.
        Answer();
        var app = UIManager.I.CreatePanelToMain<PanelSmartPhoneInventory>(InventoryScreen.Inventory(stage.Kit).Object)!;
        app.Setup(null, null, () => app.Open());
    });

    /// <summary>The list of shops, or the shop itself if it is the only one.</summary>
    public static Action<Stage> Shops(int count) => stage => TrialStage.Open(stage, () =>
    {
        // At most this many shops are offered; Take gives fewer if the table has fewer.
        Answer(count);
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(kit).Object);
        ui.PanelDabpad!.Object.Active = false;
        UserManager.I.Money = 450;
        PanelShop.OpenShopPanel();
    });

    /// <summary>Two of five pencils are to be used up. One has grown, one is a favourite, one is worn.</summary>
    public static void Picking(Stage stage) => TrialStage.Open(stage, () =>
    {
        var wearer = UserManager.I.MyUser.MainChara.DataSet.UserCharacter!;
        // The table must hold a spear that can be swapped, as its id is read for each piece below.
        var master = new MasterTables().Equipment.Find(static piece => piece is { IsSwap: true, WeaponType: (int)WeaponType.Spear })!;
        var pieces = Enumerable.Range(1, 5).Select(id => new UserEquipment
        {
            Id = id, EquipmentId = master.Id, IsLock = id == 3 ? 1 : 0, EquipedCharaId = id == 4 ? wearer.Id : 0, EnchantSlotLevel1 = id == 2 ? 3 : 0,
        }).ToList();
        var panel = UIManager.I.CreatePanelToMain<PanelEquipmentSelect>(PickScreen.Pick(stage.Kit).Object)!;
        Open();

        // Choosing and cancelling both lead back here after a second, with the same panel and the
        // same pieces.
        void Open() => panel.Open("材料えらび", "材料にする装備を、えらんでください。", 2, pieces, master, [wearer], _ => panel.After(1, Open), () => panel.After(1, Open));
    });

    static void Answer(int shops = 3)
    {
        var tables = new MasterTables();
        var wearer = UserManager.I.MyUser.MainChara.DataSet.UserCharacter!;
        // Amounts vary by position: item 6 gets 1 + 42 % 40 = 3, as the remainder is taken before
        // the sum, while item 9 gets 1240 to have one with four digits. The character in the deck
        // reply is the one whose id the worn equipment carries.
        SampleWeb.Open(
            ("/item/top", new ItemTopApiResponse { UnreadInventoryType = [(int)InventoryType.Food, (int)InventoryType.Weapon] }),
            ("/deck/top", new DeckTopApiResponse { UserDecks = [], UserCharacters = [wearer], UserCharacterStatuses = [] }),
            ("/item/list", new ItemListApiResponse
            {
                Page = 1,
                MaxPage = 3,
                UserItems = [.. tables.Item.Select(static (item, i) => new UserItem { Id = i, ItemId = item.Id, Amount = i == 9 ? 1240 : 1 + i * 7 % 40 })],
                UserFoods = [.. tables.Food.Select(static (food, i) => new UserFood { Id = i, FoodId = food.Id, Amount = 1 + i })],
                UserRecipes = [.. tables.Recipe.Select(static (recipe, i) => new UserRecipe { Id = i, RecipeId = recipe.Id })],
                UserEquipments = [.. Pieces(tables, wearer.Id)],
            }),
            ("/shop/list", new ShopListApiResponse { User = UserManager.I.MyUserModel!, BuyShopData = [.. tables.Shop.Take(shops).Select(shop => Shop(tables, shop))] }));
    }

    /// <summary>
    /// The position counts only pieces that can be swapped, as the filter comes first. Piece 0 is
    /// worn and locked without enchantment; piece 6 is locked, a fashion piece and at level 2,
    /// since 6 % 4 is 2.
    /// </summary>
    static IEnumerable<UserEquipment> Pieces(MasterTables tables, long wearer) =>
        tables.Equipment.Where(static piece => piece.IsSwap).Select((piece, i) => new UserEquipment
        {
            Id = i, EquipmentId = piece.Id, EquipedCharaId = i % 5 == 0 ? wearer : 0, IsLock = i % 3 == 0 ? 1 : 0, IsFashion = i % 7 == 6,
            EnchantSlotLevel1 = i % 4,
        });

    /// <summary>
    /// An exchange item of 0 means the shop has none, so null is sent instead of an amount. Goods
    /// are numbered within their own shop, so the second of each shop is marked as new.
    /// </summary>
    static ShopData Shop(MasterTables tables, MasterShop shop) => new()
    {
        ShopId = shop.Id,
        ExchangeItem = shop.ExchangeItemId == 0 ? null : ItemIds.Amount(shop.ExchangeItemId, 5),
        ShopItemData = [.. tables.ShopItem.Where(goods => goods.ShopId == shop.Id).Select((goods, i) => new ShopItemData
        {
            ShopItemId = goods.Id, IsNew = i == 1, UserShopItem = new UserShopItem { NumDay = (short)goods.PurchaseLimitDay },
        })],
    };
}

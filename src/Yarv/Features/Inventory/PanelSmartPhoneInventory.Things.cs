/*
 * Defines what the inventory's tabs hold, and carries out selling and swapping from the details.
 * Prepare calls AddContents once the sort panel exists; pages can be fetched only after that, as
 * FetchPage looks its tab up in contents. A tapped button opens PanelItemDetail, whose sell and
 * swap callbacks lead back here and on to a ShopBuyDialog. When a trade reports back, the current
 * page is fetched again.
 */
using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What there is to see, and what the player does with it.
public sealed partial class PanelSmartPhoneInventory
{
    static MasterDataManager Masters => MasterDataManager.I;

    public void OnClickItem(InventoryItemButton button) => ShowPanel<PanelItemDetail>(detail =>
    {
        // Taken once, so that selling and swapping act on the thing in the details even if the
        // button has been given another since.
        var thing = button.Thing;
        // Both callbacks must be set before Describe fills the panel, since the details show a
        // sell or swap button only where its callback exists.
        detail.OnClickSell = () => OnClickSell(thing);
        detail.OnClickSwap = () => OnClickSwap(thing);
        button.Describe(detail);
    });

    /// <summary>
    /// Puts the different kinds into the one form that the trades take. Id is that of the player's
    /// own record, TypeId that of the master row.
    /// </summary>
    static UserGeneralItem Owned(long id, ItemCategory category, ItemSubCategory type, int amount, int typeId, int rarity = 1) =>
        new() { Id = id, Category = category, Type = type, Amount = amount, TypeId = typeId, Rarity = rarity };

    void AddContents(PanelItemSort sorting)
    {
        // A new order changes what stands on which page, so the tab starts again from page 1.
        sorting.OnChangeSortSetting = () => ShowPage(ActiveTab, 1);
        sorting.WeaponSortSetting.IsEnableFashionSetting = sorting.ArmorSortSetting.IsEnableFashionSetting = true;

        contents[TabType.Material] = new InventoryContent<UserItem, MasterItem>(
            "素材", InventoryType.Item, PanelItemSort.SortType.MatItem, sorting.MatItemSortSetting, static page => page.UserItems,
            static item => Masters.GetMasterDataItem(item.ItemId), static (button, item, master) => button.Setup(item, master));
        contents[TabType.Food] = new InventoryContent<UserFood, MasterFood>(
            "料理", InventoryType.Food, PanelItemSort.SortType.Food, sorting.FoodSortSetting, static page => page.UserFoods,
            static food => Masters.GetMasterFood(food.FoodId), static (button, food, master) => button.Setup(food, master));
        contents[TabType.Recipe] = new InventoryContent<UserRecipe, MasterRecipe>(
            "石板", InventoryType.Recipe, PanelItemSort.SortType.AllRecipe, sorting.AllRecipeSortSetting, static page => page.UserRecipes,
            UsableRecipe, static (button, recipe, master) => button.Setup(recipe, master));
        // Reads the same UserItems as the material tab; the inventory type passed here sets the
        // two apart. Items with amount 0 are dropped, and the missing sort setting goes with
        // SortType.None.
        contents[TabType.Valuable] = new InventoryContent<UserItem, MasterItem>(
            "貴重品", InventoryType.ValuableItem, PanelItemSort.SortType.None, null, static page => page.UserItems?.FindAll(static item => item.Amount != 0),
            static item => Masters.GetMasterDataItem(item.ItemId), static (button, item, master) => button.Setup(item, master));
        AddEquipment(TabType.Weapon, "武器", InventoryType.Weapon, PanelItemSort.SortType.Weapon, sorting.WeaponSortSetting, EquipmentUtil.IsWeapon);
        // Head and body share one sort setting, so a change made on one tab holds for the other.
        AddEquipment(TabType.Head, "頭装備", InventoryType.ArmorHead, PanelItemSort.SortType.Armor, sorting.ArmorSortSetting, static type => type == ItemSubCategory.Head);
        AddEquipment(TabType.Body, "体装備", InventoryType.ArmorBody, PanelItemSort.SortType.Armor, sorting.ArmorSortSetting, static type => type == ItemSubCategory.Body);
    }

    /// <summary>
    /// The equipment tabs read the same list of the page. The master lookup also sorts out
    /// strangers: a piece whose type doesn't belong, such as a helmet on the weapon tab, gives null
    /// like one without a master row.
    /// </summary>
    void AddEquipment(
        TabType tab, string name, InventoryType type, PanelItemSort.SortType sortType, SortSettingBase setting, Predicate<ItemSubCategory> belongs) =>
        contents[tab] = new InventoryContent<UserEquipment, MasterEquipment>(
            name, type, sortType, setting, static page => page.UserEquipments,
            piece => Masters.GetMasterDataEquipment(piece.EquipmentId) is { } master && belongs(master.Type) ? master : null,
            static (button, piece, master) => button.Setup(piece, master));

    /// <summary>
    /// Null for a recipe that is used up. With 0 uses left a permanent one is still returned, any
    /// other isn't.
    /// </summary>
    static MasterRecipe? UsableRecipe(UserRecipe recipe) =>
        Masters.GetMasterRecipe(recipe.RecipeId) is { } master && (master.IsPermanent || recipe.RemainingUsageCount != 0) ? master : null;

    void OnClickSell(object? thing)
    {
        // Stays null for items and food. SellTrade gets it besides the general form, which for
        // equipment has amount 1.
        var piece = thing as UserEquipment;
        (UserGeneralItem Thing, int Price)? sold = thing switch
        {
            UserItem item when Masters.GetMasterDataItem(item.ItemId) is { } row =>
                (Owned(item.Id, row.Category, row.Type, item.Amount, row.Id), row.Sell),
            UserFood food when Masters.GetMasterFood(food.FoodId) is { } row =>
                (Owned(food.Id, row.Category, row.Type, food.Amount, row.Id), row.Sell),
            UserEquipment when Masters.GetMasterDataEquipment(piece!.EquipmentId) is { } row =>
                (Owned(piece.Id, row.Category, row.Type, 1, row.Id), row.Sell),
            _ => null,
        };
        // Recipes and things without a master row end here, without a dialog.
        if (sold is not var (owned, price))
            return;
        ShopBuyDialog.Show(this, new SellTrade(owned, price, piece, reloads =>
        {
            // Asked for even if the inventory has been closed meanwhile; only the page needs the
            // panel to be there.
            if (reloads.Count > 0)
                RequestReloadType(reloads);
            if (this != null)
                RefreshPage();
        }));
    }

    void OnClickSwap(object? thing)
    {
        // The rate comes with the response in Prepare. Without one, nothing can be swapped.
        if (thing is not UserEquipment piece || Masters.GetMasterDataEquipment(piece.EquipmentId) is not { } master || swapRate is not { } rate)
            return;
        // Has to be read before the trade, since afterwards the amount would include what was just
        // gained. Owning 0 before marks the valuables tab as new, owning 3 doesn't.
        var isNew = GlobalDataManager.I.ItemManager.GetAmountItem(rate.ItemId) == 0;
        ShopBuyDialog.Show(this, new SwapTrade(Owned(piece.Id, master.Category, master.Type, 1, master.Id, master.Rarity), rate, piece, () =>
        {
            if (this == null)
                return;
            // Also takes the tab off the shown ones, so closing the inventory doesn't report it as
            // read unless the player opens it again.
            if (isNew)
                MarkUnread(TabType.Valuable);
            RefreshPage();
        }));
    }
}

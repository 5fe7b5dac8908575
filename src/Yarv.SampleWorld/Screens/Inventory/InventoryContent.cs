namespace Yarv.SampleWorld;

/// <summary>What the player owns, and how it is sorted.</summary>
static class InventoryContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("Inventory/PanelItemSort", SortScreens.Dialog<PanelItemSort>(kit));
        world.AddScreen("Inventory/PanelItemDetail", DetailScreens.Detail(kit));
        world.AddScreen("ItemDetailRecipe", DetailScreens.Recipe(kit));
        world.AddScreen("OmbrPhone/PanelSmartPhoneInventory", InventoryScreen.Inventory(kit));
        world.AddScreen("PanelEquipmentSelect", PickScreen.Pick(kit));
        world.AddScreen("CraftRoom/PanelRecipeSort", SortScreens.Dialog<PanelRecipeSort>(kit));
    }
}

/*
 * Registers the inventory's screens with the world: the list under a path spelled out here, and
 * the two sort dialogs, the two detail screens and the equipment picker without one.
 */
namespace Yarv.SampleWorld;

/// <summary>What the player owns, and how it is sorted.</summary>
static class InventoryContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(SortScreens.Dialog<PanelItemSort>(kit));
        world.AddScreen(DetailScreens.Detail(kit));
        world.AddScreen(DetailScreens.Recipe(kit));
        world.AddScreen("OmbrPhone/PanelSmartPhoneInventory", InventoryScreen.Inventory(kit));
        world.AddScreen(PickScreen.Pick(kit));
        world.AddScreen(SortScreens.Dialog<PanelRecipeSort>(kit));
    }
}

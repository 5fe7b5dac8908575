/*
 * Registers the item icon under two paths, its info window, the coin picture and a logo for each
 * key of Logos.All with the world.
 */
namespace Yarv.SampleWorld;

/// <summary>Icons of things, and the logos.</summary>
static class ItemContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("IconButton/IconButton", world.Kit.ItemIcon());
        world.AddScreen("IconButton/ItemInfoWindow", world.Kit.ItemInfoWindow());
        // Built anew under another name, so the two templates share no objects.
        world.AddScreen("ItemList/ItemIconButton", world.Kit.ItemIcon("ItemIconButton"));
        world.AddPicture(AssetPath.ItemIcon.Of(0), "icon/coin");
        foreach (var name in Logos.All.Keys)
            world.Add(AssetPath.Logo.Of(name), world.Kit.Logo(name));
    }
}

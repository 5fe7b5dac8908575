namespace Yarv.SampleWorld;

/// <summary>Icons of things, and the logos.</summary>
static class ItemContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("IconButton/IconButton", world.Kit.ItemIcon());
        world.AddScreen("IconButton/ItemInfoWindow", world.Kit.ItemInfoWindow());
        world.AddScreen("ItemList/ItemIconButton", world.Kit.ItemIcon("ItemIconButton"));
        world.AddPicture(AssetPath.ItemIcon.GetAssetBundleName(0), AssetPath.ItemIcon.GetAssetName(0), "icon/coin");
        foreach (var name in Logos.All.Keys)
            world.Add(AssetPath.Logo.GetAssetBundleName(name), AssetPath.Logo.GetAssetName(name), world.Kit.Logo(name));
    }
}

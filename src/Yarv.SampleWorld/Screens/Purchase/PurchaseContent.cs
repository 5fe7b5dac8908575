/*
 * Adds the shop window to the world, and for every row of SaleProducts a picture under its icon's
 * path.
 */
namespace Yarv.SampleWorld;

/// <summary>Where gems are sold for real money.</summary>
static class PurchaseContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(PurchaseScreen.Shop(world.Kit));
        foreach (var product in SaleProducts.Rows)
            world.AddPicture(AssetPath.Purchase.Of(product.IconName), $"purchase/{product.IconName}");
    }
}

namespace Yarv.SampleWorld;

/// <summary>The shops, and the dialog of all trades.</summary>
static class ShopContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(ShopScreen.Shop(world.Kit));
        world.AddScreen(TradeScreens.Dialog(world.Kit));
    }
}

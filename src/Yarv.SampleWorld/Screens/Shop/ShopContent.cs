namespace Yarv.SampleWorld;

/// <summary>The shops, and the dialog of all trades.</summary>
static class ShopContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("Shop/PanelShop", ShopScreen.Shop(world.Kit));
        world.AddScreen("Shop/ShopBuyDialog", TradeScreens.Dialog(world.Kit));
    }
}

using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Shops, and gold for sale.</summary>
static class ShopCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((GoldListApi _, Player player) => new GoldListApiResponse { SaleProductList = player.Game.World.SaleProducts });

        calls.Add((UserCheckCurrentGoldApi _, Player player) => new UserCheckCurrentGoldApiResponse { CurrentGold = player.State.Gold });

        calls.Add((ShopListApi _, Player player) => new ShopListApiResponse
        {
            User = player.ToUser(),
            BuyShopData = player.Shopping.Shops(),
        });
    }
}

using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Shops, and gold for sale.</summary>
static class ShopCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((GoldListApi _, Player player) => new GoldListApiResponse { SaleProductList = player.Game.World.SaleProducts });

        calls.Add(static (GoldCanPurchaseApi call) => call.Param.Password, (call, player, hash) => player.GoldTrade.Ask(call.Param.ProductId, hash));

        calls.Add((DebugChangeGoldApi call, Player player) =>
        {
            var isSold = player.GoldTrade.Buy(call.Param.ChangeGold);
            return new DebugChangeGoldApiResponse { CurrentGold = player.State.Gold, Success = isSold, ErrorMessage = "" };
        });

        calls.Add((UserCheckCurrentGoldApi _, Player player) => new UserCheckCurrentGoldApiResponse { CurrentGold = player.State.Gold });

        calls.Add((ShopListApi _, Player player) => new ShopListApiResponse
        {
            User = player.ToUser(),
            BuyShopData = player.Shopping.Shops(),
        });

        calls.Add((ShopBuyApi call, Player player) =>
        {
            player.Shopping.Buy(call.Param.ShopItemId, call.Param.Num);
            return new ShopBuyApiResponse
            {
                User = player.ToUser(),
                BuyShopData = player.Shopping.Shops(),
                UserItems = player.State.Items,
                UserEquipments = player.State.Equipments,
                UserFoods = player.State.Foods,
            };
        });

        calls.Add((ShopOtherSellApi call, Player player) =>
        {
            foreach (var sold in call.Param.Items ?? [])
                player.Shopping.Sell(sold);
            return new ShopOtherSellApiResponse
            {
                Success = true,
                User = player.ToUser(),
                UserItems = player.State.Items,
                UserEquipments = player.State.Equipments,
                UserFoods = player.State.Foods,
            };
        });

        calls.Add((ShopCharacterPopItemApi call, Player player) => new ShopCharacterPopItemApiResponse
        {
            IsShopItemAcquisition = player.Shopping.Stroke(call.Param.ShopId),
            BuyShopData = player.Shopping.Shops(),
        });
    }
}

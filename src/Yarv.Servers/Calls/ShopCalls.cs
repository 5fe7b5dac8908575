/*
 * Registers the shop handlers: listing, buying, selling and stroking a shop's character. Each
 * passes the request to the player's Shopping and answers with the state found afterwards, so
 * changes must come before the response is built.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

static class ShopCalls
{
    public static void Add(CallTable calls)
    {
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
            // A missing list sells nothing and still counts as success. Entries are sold one after
            // another, in the order sent.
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

        // Initializers run from top to bottom: Stroke comes before Shops, so the shops returned
        // already reflect it.
        calls.Add((ShopCharacterPopItemApi call, Player player) => new ShopCharacterPopItemApiResponse
        {
            IsShopItemAcquisition = player.Shopping.Stroke(call.Param.ShopId),
            BuyShopData = player.Shopping.Shops(),
        });
    }
}

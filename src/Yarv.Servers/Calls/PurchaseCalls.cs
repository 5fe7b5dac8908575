/*
 * Lists gold for sale, asks whether a purchase is allowed, makes it and tells the balance;
 * player.GoldTrade decides.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Gold for sale.</summary>
static class PurchaseCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((GoldListApi _, Player player) => new GoldListApiResponse { SaleProductList = player.Game.World.SaleProducts });

        // The first function picks out the password; the second works with the hash it is handed.
        calls.Add(static (GoldCanPurchaseApi call) => call.Param.Password, (call, player, hash) => player.GoldTrade.Ask(call.Param.ProductId, hash));

        calls.Add((DebugChangeGoldApi call, Player player) =>
        {
            // A failed purchase still answers with the current gold, and Success tells it apart.
            var isSold = player.GoldTrade.Buy(call.Param.ChangeGold);
            return new DebugChangeGoldApiResponse { CurrentGold = player.State.Gold, Success = isSold, ErrorMessage = "" };
        });

        calls.Add((UserCheckCurrentGoldApi _, Player player) => new UserCheckCurrentGoldApiResponse { CurrentGold = player.State.Gold });
    }
}

/*
 * Opens the gem shop and plays the store behind it. Gems registers the replies, puts an instance
 * of this class into Device.Store and hands over products and a birthday; the panel opens last,
 * when all of that is in place.
 */
using System;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Gems for real money, with a store that sells them at once.</summary>
sealed class PurchaseExhibits : IStore
{
    public static void Gems(Stage stage) => TrialStage.Open(stage, static () =>
    {
        SampleWeb.Open(
            ("/gold/can-purchase", new GoldCanPurchaseApiResponse { Result = true, StatusMessage = "" }),
            ("/user/check-current-gold", new UserCheckCurrentGoldApiResponse { CurrentGold = 999 }));
        Device.Store = new PurchaseExhibits();
        GlobalDataManager.I.OnReceiveGoldList(new() { SaleProductList = new ServerTables().SaleProduct });
        GlobalDataManager.I.OnReceiveBirthday(new() { Success = true, CanMessage = true }, new DateTime(2000, 4, 1));
        PanelBuyAccountingItem.OpenPanel();
    });

    /// <summary>
    /// Answers before it returns, and agrees whatever the product or buyer.
    /// </summary>
    void IStore.Buy(string product, string buyer, Action<bool> answer) => answer(true);

    void IStore.Restore(Action answer) => answer();

    void IStore.ShowGame()
    {
    }
}

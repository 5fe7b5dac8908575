/*
 * Hands out gems without payment: Buy looks up the offer and asks the player, Deliver has the
 * server raise the balance, and the caller's answer gets the outcome.
 */
using System;
using Engine;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Stands where phones have a store: the servers hand out what the player wants, and nobody pays.</summary>
public sealed class FreeStore : IStore
{
    /// <summary>
    /// A product that is not in the list is answered with false at once, without a dialog.
    /// </summary>
    public void Buy(string product, string buyer, Action<bool> answer)
    {
        if (GlobalDataManager.I.SaleProductList.Find(offer => offer.ProductId == product) is { } offer)
            UIManager.I.OpenDialog(
                $"ジェムを {Amount(offer)}こ 受け取りますか？\nお金は かかりません。", DialogType.YesNo, () => Deliver(offer, answer), () => answer(false));
        else
            answer(false);
    }

    /// <summary>Nothing is ever late.</summary>
    public void Restore(Action answer) => answer();

    /// <summary>There is none.</summary>
    public void ShowGame()
    {
    }

    static void Deliver(SaleProduct offer, Action<bool> answer)
    {
        // Stays false unless a response reports success, so when onComplete runs without one the
        // caller hears false.
        var isDelivered = false;
        new DebugChangeGoldApi { Param = { ChangeGold = Amount(offer) } }.Reqeust(response =>
        {
            isDelivered = response.Success;
            if (isDelivered)
                UIManager.I.OpenDialog($"ジェムが {response.CurrentGold:N0}こに なりました。", DialogType.Close);
        }, onComplete: () => answer(isDelivered));
    }

    /// <summary>
    /// Dialog and request share this sum: 100 and 20 free ones make 120.
    /// </summary>
    static int Amount(SaleProduct offer) => offer.GoldCount + offer.FreeGoldCount;
}

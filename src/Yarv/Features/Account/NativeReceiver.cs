using System;
using Dravik;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Hears how purchases with real money ended, and asks the server what the player has now.</summary>
public sealed class NativeReceiver : SingletonComponent<NativeReceiver>
{
    /// <summary>Gets whether the purchase was completed. It is called once and then forgotten.</summary>
    public Action<bool>? OnCompletePurchaseAction { get; set; }

    /// <summary>Called each time that gold has been delivered, for screens that tell how much there is.</summary>
    public Action? OnPaymentsReprocessingFinishedAction { get; set; }

    /// <param name="productId">Empty when the purchase was not completed.</param>
    public void OnCompletePurchase(string productId)
    {
        if (productId.Length == 0)
            EndPurchase(false);
        else
            CheckGold(() =>
            {
                OnPaymentsReprocessingFinishedAction?.Invoke();
                EndPurchase(true);
            });
    }

    public void PaymentsReprocessingFinished() => CheckGold(() => OnPaymentsReprocessingFinishedAction?.Invoke());

    void CheckGold(Action onComplete) =>
        new UserCheckCurrentGoldApi().Reqeust(response => RaiseGold(response.CurrentGold), onComplete: onComplete);

    /// <summary>What the server knows may lag behind, so it never lowers the balance.</summary>
    static void RaiseGold(int current)
    {
        if (UserManager.IsValid)
            UserManager.I.Gold = System.Math.Max(UserManager.I.Gold, current);
    }

    void EndPurchase(bool completed)
    {
        var action = OnCompletePurchaseAction;
        OnCompletePurchaseAction = null;
        action?.Invoke(completed);
    }
}

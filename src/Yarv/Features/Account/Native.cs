using System;
using Engine;
using Yarv;

namespace Dravik.Plugins;

/// <summary>Purchases with real money. Their outcomes come to the <see cref="NativeReceiver"/> in a later frame.</summary>
public static class Native
{
    public static void RequestPurchase(string productId, string userIdHash)
    {
        if (Device.Store is { } store)
            store.Buy(productId, userIdHash, completed => Answer(completed ? productId : ""));
        else
            Answer("");

        static void Answer(string bought) => Tell(receiver => receiver.OnCompletePurchase(bought));
    }

    /// <summary>Delivers what was paid but never arrived.</summary>
    public static void RestorePurchasedItem()
    {
        if (Device.Store is { } store)
            store.Restore(Answer);
        else
            Answer();

        static void Answer() => Tell(receiver => receiver.PaymentsReprocessingFinished());
    }

    static void Tell(Action<NativeReceiver> message) => World.Post(() =>
    {
        if (NativeReceiver.I != null)
            message(NativeReceiver.I);
    });
}

using System;
using System.Collections.Generic;
using System.Net.Http;
using Dravik.Plugins;
using Engine;
using Yarv.Networking;

namespace Yarv.Tests;

public sealed class PurchaseTests : NetworkTest, IStore
{
    readonly TestWeb web = new();
    readonly List<string> heard = [];

    public PurchaseTests()
    {
        Credentials.Use(new Credential("https://localhost", "", "") { CertificatePins = [] });
        Credentials.ApiClient = new HttpClient(web);
        web.Replies.Enqueue(() => TestWeb.Answer());
        NativeReceiver.CreateObject().OnReceiveCurrentGold += gold => heard.Add($"gold {gold}");
        NativeReceiver.I.OnCompletePurchaseAction = completed => heard.Add($"completed {completed}");
    }

    public override void Dispose()
    {
        Device.Store = null;
        base.Dispose();
    }

    [Fact]
    public void Without_a_store_a_purchase_ends_in_a_later_frame()
    {
        Native.RequestPurchase("gems", "hash");
        Assert.Empty(heard);
        Frames(2);
        Assert.Equal(["completed False"], heard);
    }

    [Fact]
    public void After_a_purchase_the_balance_is_fetched()
    {
        Device.Store = this;
        Native.RequestPurchase("gems", "hash");
        Wait(Engine.Wait.Until(() => heard.Count > 1));
        Assert.Equal(["gold 0", "completed True"], heard);
    }

    void IStore.Buy(string product, string buyer, Action<bool> answer) => answer(true);

    void IStore.Restore(Action answer) => answer();

    void IStore.ShowGame() { }
}

/*
 * Follows a purchase from Native.RequestPurchase to the completion callback, with the test class
 * itself as the store. The store says yes at once, the gold is then asked from a TestWeb that
 * answers 300, and NativeReceiver reports the end, which is written to heard. Frames must turn in
 * between, as the answer doesn't come within the request.
 */
using System;
using System.Collections.Generic;
using System.Net.Http;
using Dravik.Plugins;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class PurchaseTests : NetworkTest, IStore
{
    readonly TestWeb web = new();
    readonly List<string> heard = [];

    public PurchaseTests()
    {
        Credentials.Use(new Credential("https://localhost", "", "") { CertificatePins = [] });
        Credentials.ApiClient = new HttpClient(web);
        web.Replies.Enqueue(() => TestWeb.Answer(new UserCheckCurrentGoldApiResponse { CurrentGold = 300 }));
        NativeReceiver.CreateObject().OnCompletePurchaseAction = completed => heard.Add($"completed {completed}");
    }

    public override void Dispose()
    {
        // The store is static, so it would otherwise stay in place for the tests that follow.
        Device.Store = null;
        base.Dispose();
    }

    [Fact]
    public void Without_a_store_a_purchase_ends_in_a_later_frame()
    {
        Native.RequestPurchase("gems", "hash");
        // The callback must not run inside RequestPurchase, even when the outcome is known at
        // once.
        Assert.Empty(heard);
        Frames(2);
        Assert.Equal(["completed False"], heard);
    }

    /// <summary>
    /// The server says 300 both times: 100 rises to it, while 500 is not lowered.
    /// </summary>
    [Theory]
    [InlineData(100, 300)]
    [InlineData(500, 500)]      // the server hasn't heard of the latest yet
    public void A_purchase_raises_the_balance_to_what_the_server_knows(int before, int after)
    {
        Device.Store = this;
        UserManager.CreateObject().Gold = before;
        Native.RequestPurchase("gems", "hash");
        Wait(Engine.Wait.Until(() => heard.Count > 0));
        Assert.Equal(["completed True"], heard);
        Assert.Equal(after, UserManager.I.Gold);
    }

    void IStore.Buy(string product, string buyer, Action<bool> answer) => answer(true);

    void IStore.Restore(Action answer) => answer();

    void IStore.ShowGame() { }
}

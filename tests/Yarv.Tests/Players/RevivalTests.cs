/*
 * Checks that a paid revival is settled even if the coroutine that asked for it is stopped. The
 * constructor queues one reply with 70 gold left and gives the player 100, so the booking shows as
 * 70.
 */
using System.Net.Http;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class RevivalTests : NetworkTest
{
    readonly TestWeb web = new();

    public RevivalTests()
    {
        Credentials.Use(new Credential("https://localhost", "", "") { CertificatePins = [] });
        Credentials.ApiClient = new HttpClient(web);
        web.Replies.Enqueue(() => TestWeb.Answer(new UserReviveApiResponse { CurrentGold = 70 }));
        UserManager.CreateObject().Gold = 100;
    }

    [Fact]
    public void What_was_paid_is_booked_though_the_menu_has_closed_meanwhile()
    {
        var revived = 0;
        var menu = NetworkManager.I.Run(CharacterReviveTransition.ReviveMember([1], 100, () => revived++));
        // One frame lets the request set out before its caller is stopped.
        Frame();
        menu.Stop();

        // The stopped coroutine can't be waited for, so the static flag tells when the request is
        // over.
        Wait(Engine.Wait.Until(() => !CharacterReviveTransition.IsRequestingRevive));
        Assert.Equal((70, 1), (UserManager.I.Gold, revived));
    }
}

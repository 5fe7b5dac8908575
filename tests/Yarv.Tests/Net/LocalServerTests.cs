/*
 * Drives the game's NetworkManager against real servers running in this process. Each test starts
 * with restarted servers and credentials that point to them, then queues requests and turns frames
 * with Wait until they end. Failures are prepared through servers.NextReplies before the call is
 * made. What the player saw is collected in Player.Seen, and Call joins it into one string that
 * shows the order of load screen, dialog, callbacks and return to the title.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Threading.Tasks;
using Dravik.Http;
using Yarv.Networking;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The game's own road to the real servers.</summary>
public sealed class LocalServerTests(PlayerServers servers) : NetworkTest, IClassFixture<PlayerServers>, IAsyncLifetime
{
    /// <summary>
    /// Connect must follow Restart, because the running servers and their certificates are read
    /// from the new instance. The restart also brings a new NextReplies, so a refusal left over
    /// from one test can't reach the next.
    /// </summary>
    public async ValueTask InitializeAsync()
    {
        await servers.Restart();
        Connect(servers.Running);
    }

    /// <summary>
    /// Passes on to the synchronous clean-up, which resets the UI and deletes the game's folder.
    /// The servers belong to the class fixture and keep running.
    /// </summary>
    public ValueTask DisposeAsync()
    {
        Dispose();
        return ValueTask.CompletedTask;
    }

    [Fact]
    public async Task A_player_is_known_again_after_both_sides_have_restarted()
    {
        List<string> order = [];
        Wait(NetworkManager.Request(new UserRegisterApi { Param = { Name = "ひなた", DeviceId = "" } }));
        var login = NetworkManager.Request(new SchoolLoginApi(), _ => order.Add("login"));
        var shops = NetworkManager.Request(new ShopListApi(), _ => order.Add("shops"));
        // Login is only started here, and only shops is waited for. Login must still finish first,
        // and its routine must not be left waiting.
        var routine = NetworkManager.I.Run(login);
        Wait(shops);
        Assert.Equal(["login", "shops"], order);
        Assert.False(routine.Waiting);

        await servers.Restart();
        Connect(servers.Running);
        // The game's objects are new, but its files and the servers' data folder are kept. The
        // second login can therefore find the same user id without another registration.
        RestartGame();
        var again = NetworkManager.Request(new SchoolLoginApi());
        Wait(again);
        Assert.Equal("ひなた", again.Response?.User.Name);
        Assert.Equal(login.Response!.User.Id, again.Response!.User.Id);
    }

    /// <summary>
    /// No answer is queued, so the retry dialogs get a no. Close ends with the error callback
    /// alone, while Title, or Close with ForceTitle, adds the return to the title. RetryTitle asks
    /// first and goes to the title on no; action 0 asks too but stays. The dialog text is the
    /// message "!" followed by the name of the other action. TestPlayer clicks twice, yet "title"
    /// may appear only once.
    /// </summary>
    [Theory]
    [InlineData(ErrorActionType.Close, false, "ok: !もっと,error,loaded,complete")]
    [InlineData(ErrorActionType.Title, false, "ok: !もっと,error,title,loaded,complete")]
    [InlineData(ErrorActionType.Close, true, "ok: !もっと,error,title,loaded,complete")]
    [InlineData(ErrorActionType.RetryTitle, false, "retry? !もっと,error,title,loaded,complete")]
    [InlineData((ErrorActionType)0, false, "retry? !もっと,error,loaded,complete")]
    public void A_refusal_is_settled_with_the_player(ErrorActionType action, bool forceTitle, string seen)
    {
        servers.NextReplies.Refuse("/shop/list", new ErrorInfo
        {
            Message = "!",
            Type = ExceptionType.Positive,
            ActionType = action,
            ForceTitle = forceTitle,
            OtherActions = [new() { OtherActionType = ErrorOtherActionType.Browser, Name = "もっと" }],
        });
        Assert.Equal("loading," + seen, Call());
    }

    [Fact]
    public void After_a_lost_reply_the_player_tries_again()
    {
        // The single yes sends the call again. Three entries leave room for just one dialog
        // between the opening and closing of the load screen, so the second click must not start
        // anything more.
        servers.NextReplies.Lose("/user/register");
        Player.Answers.Enqueue(true);
        var register = NetworkManager.Request(new UserRegisterApi { Param = { Name = "そうた", DeviceId = "" } });
        Wait(register);
        Assert.False(register.Failed);
        Assert.Equal(3, Player.Seen.Count);
    }

    [Fact]
    public void What_is_tried_again_is_paid_once_and_goes_before_the_calls_that_wait()
    {
        const int price = 10;
        List<string> order = [];
        Wait(NetworkManager.Request(new UserRegisterApi { Param = { Name = "ひなた", DeviceId = "" } }));
        var login = NetworkManager.Request(new SchoolLoginApi());
        Wait(login);

        // The reply is lost once and the yes repeats the call. Gold must still fall by 10 and not
        // by 20, and the repeated call must keep its place before shops, which was queued while it
        // was open.
        servers.NextReplies.Lose("/user/revive");
        Player.Answers.Enqueue(true);
        var revival = NetworkManager.Request(
            new UserReviveApi { Param = { UserCharaIds = [login.Response!.User.SelectCharacter.Id] } }, _ => order.Add("revival"));
        var shops = NetworkManager.Request(new ShopListApi(), _ => order.Add("shops"));
        NetworkManager.I.Run(revival);
        Wait(shops);
        Assert.Equal(["revival", "shops"], order);
        Assert.Equal(login.Response.CurrentGold - price, revival.Response!.CurrentGold);
    }

    [Fact]
    public void A_server_that_takes_too_long_is_given_up()
    {
        servers.NextReplies.Delay("/shop/list", TimeSpan.FromMinutes(1));
        // Half a second against a reply held back for a minute: the call can end in time only by
        // the timeout.
        Communicator.TimeoutSec = 0.5f;
        Assert.Contains(HttpError.Timeout.GetErrorMessageForDialog(), Call());
    }

    [Fact]
    public async Task A_server_that_has_gone_is_told_and_the_queue_goes_on()
    {
        // The next test gets servers again from InitializeAsync. With no answer queued the retry
        // is declined, after which the manager must be free for further calls.
        await servers.Stop();
        Assert.StartsWith("loading,retry? ただいま大変混雑", Call());
        Assert.False(NetworkManager.I.IsConnecting);
    }

    [Fact]
    public void Whoever_waits_for_a_province_hears_of_failures_too()
    {
        foreach (var path in (string[])["/quest/get-user-field-list", "/travel/arrival-province-list"])
            servers.NextReplies.Refuse(path, new ErrorInfo { Message = "!", ActionType = ErrorActionType.Close });
        // Both callbacks count down, also after a refusal. If one were dropped on failure, left
        // would stay above 0 and the wait could not succeed.
        var left = 2;
        var data = GlobalDataManager.CreateObject();
        data.UpdateOpenFieldIds(() => left--);
        data.RequestUpdateArrivalProvinces(() => left--);
        Wait(Engine.Wait.Until(() => left == 0));
        Assert.Equal(2, Player.Seen.Count(seen => seen.StartsWith("ok:")));
    }

    [Fact]
    public void Servers_on_this_machine_are_reached_past_the_systems_proxy()
    {
        // The default proxy is shared by the whole process, so it is put back in the finally block
        // even when an assertion fails. A call that went through the proxy address would not reach
        // the servers.
        var proxy = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
        try
        {
            var version = NetworkManager.Request(new SchoolVersionApi());
            Wait(version);
            Assert.False(version.Failed);
        }
        finally
        {
            HttpClient.DefaultProxy = proxy;
        }
    }

    /// <summary>
    /// Each case gets one of the two checks right and the other wrong, so passing either alone must
    /// not be enough.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Servers_without_the_right_certificate_get_no_call(bool rightPin, bool rightRoot)
    {
        // Taken before the call and compared afterwards: an unchanged log means that no request
        // got as far as the servers.
        var log = servers.Log;
        Connect(servers.Running, rightPin, rightRoot);
        Assert.StartsWith("loading,retry? ただいま大変混雑", Call());
        Assert.Contains(Logged, line => line.Contains("SSL"));
        Assert.Equal(log, servers.Log);
    }

    /// <summary>
    /// A false rightPin replaces the servers' own pins with another one, and a false rightRoot
    /// leaves the root certificate out. The address stays right in both cases, so only the
    /// certificate check can stop the call.
    /// </summary>
    static void Connect(LocalServers to, bool rightPin = true, bool rightRoot = true) =>
        Credentials.Use(new Credential(to.Host, to.Host, to.Host)
        {
            CertificatePins = rightPin ? to.Address.CertificatePins : [new byte[32]],
            Root = rightRoot ? to.RootCertificate : null,
        });

    /// <summary>What the player sees of a call, in order.</summary>
    string Call()
    {
        Wait(NetworkManager.Request(new ShopListApi(),
            _ => Player.Seen.Add("success"), _ => Player.Seen.Add("error"), () => Player.Seen.Add("complete")));
        return string.Join(',', Player.Seen);
    }
}

/*
 * Checks the network layer against a scripted web: a test queues replies, sends calls through
 * Communicator or NetworkManager and compares the requests that went out or the errors that came
 * back. Communicator handles one call at a time and keeps the next waiting until
 * DeleteAndCheckQueue is called. Login, step and version from a reply go into later requests, so
 * the order of replies and calls matters in those tests. Player plays the user, noting what was
 * seen and giving prepared answers.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Net.Http;
using System.Text;
using System.Threading.Tasks;
using Dravik.Http;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class CommunicatorTests : NetworkTest
{
    readonly TestWeb web = new();

    public CommunicatorTests()
    {
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        // Both clients go through the test's web, so no request leaves the process.
        Credentials.ApiClient = Credentials.ContentClient = new HttpClient(web);
        // Serves a test's further requests as well. Tests that need other replies clear the queue
        // first, or this one would come before theirs.
        web.Replies.Enqueue(() => TestWeb.Answer(("tv", 7)));
    }

    [Fact]
    public void The_next_call_waits_until_the_last_one_is_let_go()
    {
        List<string> ended = [];
        Communicator.Request(new ShopListApi(), (_, _) => ended.Add("shop"));
        Communicator.Request(new DeckCurrentApi(), (_, _) => ended.Add("deck"));
        Wait(Engine.Wait.Until(() => ended.Count > 0));
        // Gives the second call time to start, which it must not do yet.
        Frames(5);
        Assert.Equal(["shop"], ended);
        Assert.Single(web.Requests);

        var silence = new TaskCompletionSource();
        web.Silence = silence.Task;
        Communicator.DeleteAndCheckQueue();
        // The first call lets the shop go and starts the deck. The second comes while the deck's
        // reply is held back and must not drop it.
        Communicator.DeleteAndCheckQueue();
        silence.SetResult();
        Wait(Engine.Wait.Until(() => ended.Count > 1));
        // A call that has ended still counts as connecting until it is let go.
        Assert.True(Communicator.IsConnecting);
        Communicator.DeleteAndCheckQueue();
        Assert.False(Communicator.IsConnecting);
    }

    [Fact]
    public void Requests_carry_the_login_and_step_that_the_last_replies_gave()
    {
        // The registration must not carry this old login, so its expected request has no cookie.
        Communicator.SetToken("old");
        web.Replies.Clear();
        web.Replies.Enqueue(() => Reply("1", "pt=a=b; Path=/; Domain=game.example; HttpOnly", "other=1"));
        // A reply without a step leaves the last one in force, so the third request still sends 1.
        web.Replies.Enqueue(() => Reply(null));
        web.Replies.Enqueue(() => Reply("2"));
        Wait(NetworkManager.Request(new UserRegisterApi()));
        Wait(NetworkManager.Request(new ShopListApi()));
        Wait(NetworkManager.Request(new ShopListApi()));
        // After the restart the login is still sent, but the step of the third reply isn't.
        RestartGame();
        Wait(NetworkManager.Request(new SchoolMasterApi { Param = { Tables = [] } }));

        // Of the reply's cookies just the login comes back, with its domain but without path and
        // HttpOnly.
        const string cookie = "Cookie:pt=a=b; domain=game.example";
        Assert.Equal(
        [
            "POST https://localhost/ajax/user/register data=gA%3D%3D",
            $"POST https://localhost/ajax/shop/list data=gA%3D%3D {cookie} X-St:1",
            $"POST https://localhost/ajax/shop/list data=gA%3D%3D {cookie} X-St:1",
            $"GET https://localhost/ajax/school/master?data=gQGQ&v=0  {cookie}",
        ], web.Requests);
        // The login outlives a restart, but must not be readable in the settings file.
        Assert.DoesNotContain("a=b", Encoding.UTF8.GetString(Files.Read("settings.json")));

        static HttpResponseMessage Reply(string? step, params string[] cookies)
        {
            var reply = TestWeb.Answer();
            reply.Headers.Add("Set-Cookie", cookies);
            if (step is not null)
                reply.Headers.Add("X-St", step);
            return reply;
        }
    }

    [Fact]
    public void Master_data_is_asked_for_in_the_version_that_the_server_has()
    {
        Wait(NetworkManager.Request(new SchoolVersionApi()));
        Wait(NetworkManager.Request(new SchoolMasterApi()));
        // The first reply named version 7 in "tv", and the second request asks for it.
        Assert.EndsWith("&v=7 ", web.Requests[1]);
    }

    /// <summary>
    /// Replies are functions, so that an exception is thrown while the request is under way. An
    /// HTTP error keeps its status as code, an answer of the wrong kind gives 0, a time-out 4 and a
    /// broken connection 5. A page's own text becomes the message.
    /// </summary>
    public static TheoryData<string, Func<HttpResponseMessage>, int, string> Failures => new()
    {
        { "busy", () => TestWeb.Text("", status: 503), 503, "ただいま大変混雑" },
        { "missing", () => TestWeb.Text("", status: 404), 404, "ただいま大変混雑" },
        { "a page", () => TestWeb.Text("<p>Maintenance"), 0, "<p>Maintenance" },
        { "no message", () => TestWeb.Text("?", "application/x-msgpack"), 0, "アプリケーションエラー" },
        { "no connection", () => throw new HttpRequestException("refused"), 5, "ただいま大変混雑" },
        { "cut off", () => throw new IOException("reset"), 5, "ただいま大変混雑" },
        { "time-out", () => throw new OperationCanceledException(), 4, "サーバーへの接続に失敗" },
    };

    [Theory]
    [MemberData(nameof(Failures))]
    public void Failures_reach_the_caller_as_records(string what, Func<HttpResponseMessage> reply, int code, string message)
    {
        web.Replies.Clear();
        web.Replies.Enqueue(reply);
        HttpError? error = null;
        // The error is taken only when no answer came with it. If one did, the wait below wouldn't
        // end.
        Communicator.Request(new ShopListApi(), (e, answer) => error = answer is null ? e : null);
        Wait(Engine.Wait.Until(() => error is not null));
        Assert.True(code == error!.Code && error.Message!.StartsWith(message), $"{what}: {error.Code} {error.Message}");
        // Of these cases, just the 503 reaches 500.
        Assert.Equal(code >= 500, error.MoveTwitter);
    }

    [Fact]
    public void Attempts_are_repeated_while_the_servers_cannot_be_reached()
    {
        web.Replies.Clear();
        web.Replies.Enqueue(() => throw new OperationCanceledException());
        List<HttpError?> errors = [];
        Communicator.Request(new ShopListApi(), (error, _) => errors.Add(error), retry: 2);
        Wait(Engine.Wait.Until(() => errors.Count > 0));
        Frames(3);
        Assert.Equal([HttpError.Timeout], errors);
        // One attempt and two repeats make 3 requests, but the caller hears of a single error.
        Assert.Equal(3, web.Requests.Count);
    }

    [Fact]
    public void A_return_to_the_title_ends_the_call_under_way()
    {
        var silence = new TaskCompletionSource();
        // Holds the reply back, so the restart meets a call that is still waiting.
        web.Silence = silence.Task;
        var call = NetworkManager.Request(new ShopListApi(), _ => Player.Seen.Add("success"));
        NetworkManager.I.Run(call);
        RestartGame();
        // The call fails with the restart itself, not when its reply arrives.
        Assert.True(call.Failed);
        silence.SetResult();
        // Shows that calls work again, and gives the late reply time to arrive. It must not reach
        // the old call's success callback.
        Wait(NetworkManager.Request(new ShopListApi()));
        Assert.DoesNotContain("success", Player.Seen);
    }

    [Theory]
    [InlineData("force", false, "アプリのバージョンアップが必要です,title")]
    [InlineData("recommend", true, "最新バージョンのアプリがあります,title")]
    [InlineData("recommend", false, "最新バージョンのアプリがあります,version 7,success")]
    public void An_old_program_is_sent_to_the_store(string flag, bool answer, string seen)
    {
        web.Replies.Clear();
        web.Replies.Enqueue(() => TestWeb.Answer((flag, 1), ("tv", 7)));
        // The player's answer to the notice. With "force" it makes no difference: false leads to
        // the title as well.
        Player.Answers.Enqueue(answer);
        NetworkManager.I.OnReceiveMasterVersion += version => Player.Seen.Add($"version {version}");
        Wait(NetworkManager.Request(new ShopListApi(), _ => Player.Seen.Add("success"), _ => Player.Seen.Add("error")));
        // An update that is only recommended and turned down lets the call go on, with the new
        // version reported before the success. On the way to the title neither callback runs.
        Assert.Equal($"loading,{seen},loaded", string.Join(',', Player.Seen));
    }
}

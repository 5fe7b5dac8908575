using System;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Threading;
using System.Threading.RateLimiting;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Receives the calls of the web API and wraps the answers. Whatever happens, the client gets a reply that it can read.</summary>
sealed class WebApi(Game game, CallTable calls, NextReplies nextReplies, int tableVersion, ServerLog log) : IDisposable
{
    /// <summary>The one call that comes as a GET.</summary>
    const string MasterCall = "/school/master";

    const string RegisterCall = "/user/register";

    readonly ReplyMemory memory = new(game.Clock);

    /// <summary>
    /// So many players may begin at once, and then one a second, or somebody could fill the world with players who never play. Whoever waits
    /// gets his turn before his game gives up. All calls come from this machine, so they are counted together.
    /// </summary>
    readonly TokenBucketRateLimiter newcomers = new(new()
    {
        TokenLimit = 100, TokensPerPeriod = 1, ReplenishmentPeriod = TimeSpan.FromSeconds(1), QueueLimit = 15,
    });

    public void Dispose() => newcomers.Dispose();

    public async Task Handle(HttpContext http, string path)
    {
        var fault = nextReplies.Take(path);
        var reply = fault?.Error is { } error ? Refused(error) : await Answer(http.Request, path);

        if (fault is { Delay.Ticks: > 0 })
            await Task.Delay(fault.Delay, http.RequestAborted);
        if (fault is { IsLost: true })
            http.Abort();
        else
            await Send(http.Response, reply);
    }

    async Task<Reply> Answer(HttpRequest http, string path)
    {
        try
        {
            if (HttpMethods.IsGet(http.Method) != (path == MasterCall))
                throw Refusal.Unknown();
            var request = await ApiRequest.Read(http, path);
            if (path == RegisterCall)
                await LetIn(http.HttpContext.RequestAborted);
            return memory.Once(request, () => Answer(request));
        }
        catch (Refusal refusal)
        {
            log.Call(0, path, refusal.Code.ToString(), TimeSpan.Zero);
            return Refused(refusal.ToError());
        }
    }

    async Task LetIn(CancellationToken cancellation)
    {
        using var turn = await newcomers.AcquireAsync(1, cancellation);
        if (!turn.IsAcquired)
            throw Refusal.Unknown("はじめる人が 大ぜい ならんでいます。\nひと息 ついてから、もう一度どうぞ。");
    }

    Reply Answer(ApiRequest request)
    {
        var start = Stopwatch.GetTimestamp();
        Session? session = null;
        string? refusal = null;
        try
        {
            if (calls.Find(request.Path) is not { } handler)
                throw new NotSupportedException("No handler answers " + request.Path);
            var call = handler.Read(request.Parameters);
            session = new Session(game.Players, request.Token) { PasswordHash = HashPassword(handler, call, request.Token) };
            return Run(request, handler, call, session);
        }
        catch (Refusal refused)
        {
            refusal = refused.Code.ToString();
            return Refused(ToError(refused, request.Path));
        }
        catch (Exception e)
        {
            refusal = "failed: " + e;
            return Refused(Refusal.Unknown().ToError());
        }
        finally
        {
            log.Call(session?.Player?.State.Id ?? 0, request.Path, refusal, Stopwatch.GetElapsedTime(start));
        }
    }

    /// <summary>Reckoned while nobody waits for the gate.</summary>
    string HashPassword(CallTable.Handler handler, ProtoGenApi call, string? token)
    {
        if (handler.FindPassword is not { } find)
            return "";
        string? password;
        Player? owner;
        lock (game.Gate)
            (owner, password) = find(call, handler.IsKept ? game.Players.Find(token) : null);
        return owner is null || string.IsNullOrEmpty(password) ? "" : Passwords.HashOf(owner, password);
    }

    Reply Run(ApiRequest request, CallTable.Handler handler, ProtoGenApi call, Session session)
    {
        byte[] body;
        Action? save;
        lock (game.Gate)
            try
            {
                if (handler.IsKept && session.Require().State.LastReply is { } last && last.Mark == request.Mark)
                    return new(last.Body, NewStep(), PlayerId: session.CallerId);

                // Packed here, since the answer shares its records with the player's state.
                body = Wrap("data", handler.Answer(call, session));
                save = session.PrepareSave(handler.IsKept && request.Mark is { } mark ? new() { Mark = mark, Body = body } : null);
            }
            catch
            {
                session.Undo();
                throw;
            }

        if (save is not null)
            Save(save, session);
        return new(body, NewStep(), session.NewToken, session.CallerId);
    }

    /// <summary>What can't be kept hasn't happened, or it would happen twice when the player tries again.</summary>
    void Save(Action save, Session session)
    {
        try
        {
            save();
        }
        catch
        {
            lock (game.Gate)
                session.Undo();
            throw;
        }
    }

    /// <summary>Clients can't go on from a refused quest or talk: they try again or return to the title.</summary>
    static ErrorInfo ToError(Refusal refusal, string path) =>
        path.StartsWith("/quest/") || path.StartsWith("/npc/") ? Refusal.Unknown(refusal.Message).ToError() : refusal.ToError();

    Reply Refused(ErrorInfo error) => new(Wrap("error", error), NewStep());

    byte[] Wrap(string key, ProtoGenModelBase model)
    {
        var writer = new TqMsgPackWriter();
        writer.WriteMapSize(3);
        writer.Write("av");
        writer.Write(game.World.AssetVersion);
        writer.Write("tv");
        writer.Write(tableVersion);
        writer.Write(key);
        model.Pack(writer);
        return writer.ToArray();
    }

    static string NewStep() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    static Task Send(HttpResponse http, Reply reply)
    {
        http.ContentType = "application/x-msgpack";
        http.ContentLength = reply.Body.Length;
        http.Headers[ApiRequest.StepHeader] = reply.Step;
        if (reply.NewToken is { } token)
            http.Headers.SetCookie = $"{ApiRequest.TokenCookie}={token}; Domain=localhost; Path=/; Secure; HttpOnly";
        return http.Body.WriteAsync(reply.Body).AsTask();
    }
}

using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;

namespace Dravik.Http;

/// <summary>
/// Sends a call once and reads the answer, all on pool threads: the main thread asks once a frame whether it still runs.
/// Nobody else touches the call meanwhile.
/// </summary>
sealed class ApiExchange<R> : IWaitable, IDisposable where R : ProtoGenModelBase, new()
{
    const string MessagePack = "application/x-msgpack";

    /// <summary>In bytes; all tables together take a few million.</summary>
    const int LongestAnswer = 1 << 26;

    readonly ProtoGenApi<R> api;
    readonly CancellationTokenSource limit;
    readonly Task<R> answer;

    public ApiExchange(ProtoGenApi<R> api, HttpClient client, HttpRequestMessage request, double seconds)
    {
        this.api = api;
        limit = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
        var cancellation = limit.Token;
        answer = System.Threading.Tasks.Task.Run(() => Run(client, request, cancellation));
    }

    public bool Waiting => !answer.IsCompleted;

    /// <summary>How much of the answer has come, from 0 to 1.</summary>
    public float Progress { get; private set; }

    /// <summary>Null unless the server said that all went well, be the answer readable or not.</summary>
    public HttpResponseHeaders? Headers { get; private set; }

    /// <summary>Null after success.</summary>
    public Exception? Failure => answer.IsCanceled ? new OperationCanceledException() : answer.Exception?.InnerException;

    public R Answer => answer.Result;

    public void Dispose()
    {
        limit.Cancel();
        limit.Dispose();
    }

    async Task<R> Run(HttpClient client, HttpRequestMessage request, CancellationToken cancellation)
    {
        using var reply = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancellation);
        if (reply.StatusCode != HttpStatusCode.OK)
            throw new HttpRequestException($"status {(int)reply.StatusCode}", null, reply.StatusCode);
        var body = await Read(reply.Content, cancellation);
        Headers = reply.Headers;
        return reply.Content.Headers.ContentType?.ToString() == MessagePack
            ? api.DeserializeResponse(new TqMsgPackReader(body))
            : throw new ServerErrorException(System.Text.Encoding.UTF8.GetString(body));
    }

    async Task<byte[]> Read(HttpContent content, CancellationToken cancellation)
    {
        await using var stream = await content.ReadAsStreamAsync(cancellation);
        var body = new MemoryStream();
        var part = new byte[32768];
        int count;
        while ((count = await stream.ReadAsync(part, cancellation)) > 0)
        {
            if (body.Length + count > LongestAnswer)
                throw new InvalidDataException($"The answer is longer than {LongestAnswer} bytes.");
            body.Write(part, 0, count);
            Progress = content.Headers.ContentLength is { } length ? (float)body.Length / length : 0;
        }

        return body.ToArray();
    }
}

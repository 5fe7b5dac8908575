/*
 * Replaces the network below an HttpClient, so that tests can prepare replies and read what was
 * sent. SendAsync writes each request down as one line, waits for Silence to end and then builds
 * the next reply. At least one reply must be queued before the first call, or Peek throws.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Sunderbow.ProtoGen;

namespace Yarv.Tests;

/// <summary>Stands in for the network: keeps the requests and gives the prepared replies, the last one again and again.</summary>
sealed class TestWeb : HttpMessageHandler
{
    public List<string> Requests { get; } = [];

    /// <summary>
    /// Holds functions and not messages, because the last reply is given repeatedly and a response
    /// whose content was read or disposed can't be handed out again.
    /// </summary>
    public Queue<Func<HttpResponseMessage>> Replies { get; } = new();

    /// <summary>No reply comes before its end.</summary>
    public Task Silence { get; set; } = Task.CompletedTask;

    public static HttpResponseMessage Text(string text, string type = "text/html", int status = 200) =>
        new((HttpStatusCode)status) { Content = new StringContent(text, Encoding.UTF8, new MediaTypeHeaderValue(type)) };

    /// <summary>A message whose values are the numbers given.</summary>
    public static HttpResponseMessage Answer(params (string Key, int Value)[] entries) => WebAnswer.Message(writer =>
    {
        // The size goes first and must match the pairs that follow.
        writer.WriteMapSize(entries.Length);
        foreach (var (key, value) in entries)
        {
            writer.Write(key);
            writer.Write(value);
        }
    });

    public static HttpResponseMessage Answer(ProtoGenModelBase data) => WebAnswer.With(data);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
    {
        var form = request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancellation);
        var headers = request.Headers
            .Where(header => header.Key is "Cookie" or "X-St")
            .Select(header => $" {header.Key}:{header.Value.Single()}");
        Requests.Add($"{request.Method} {request.RequestUri} {form}{string.Concat(headers)}");
        // Ends early with a cancellation when the caller gives up, even if Silence never
        // completes.
        await Silence.WaitAsync(cancellation);
        return (Replies.Count > 1 ? Replies.Dequeue() : Replies.Peek())();
    }
}

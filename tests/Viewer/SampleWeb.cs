/*
 * Swaps Credentials.ApiClient for a client whose handler looks up prepared answers by path, so
 * that its calls need no network.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Sunderbow.ProtoGen;
using Yarv.Networking;

namespace Viewer;

/// <summary>Stands in for the servers: every call of a kind gets the same answer.</summary>
sealed class SampleWeb : HttpMessageHandler
{
    readonly Dictionary<string, ProtoGenModelBase> answers;

    /// <summary>
    /// ToDictionary throws when a call is listed twice.
    /// </summary>
    SampleWeb(IEnumerable<(string Call, ProtoGenModelBase Answer)> answers) => this.answers = answers.ToDictionary();

    public static void Open(params IEnumerable<(string Call, ProtoGenModelBase Answer)> answers) =>
        Credentials.ApiClient = new HttpClient(new SampleWeb(answers));

    /// <summary>
    /// Drops the first five characters of the path: /ajax/a/b finds the answer listed as /a/b. A
    /// call that is not listed throws KeyNotFoundException.
    /// </summary>
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) =>
        Task.FromResult(WebAnswer.With(answers[request.RequestUri!.AbsolutePath["/ajax".Length..]]));
}

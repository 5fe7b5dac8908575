using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace Yarv.Servers;

/// <summary>What a call brings: its parameters, the session cookie, and the step that the last reply gave.</summary>
sealed record ApiRequest(string Path, byte[] Parameters, string? Token, string? Step)
{
    public const string StepHeader = "X-St";
    public const string TokenCookie = "pt";
    public const int LargestForm = 256 * 1024;

    static readonly FormOptions Limits = new() { ValueLengthLimit = LargestForm };

    /// <summary>The same for a call and its repetitions, and for no other. Null without a step, as nothing can be told then.</summary>
    public string? Mark { get; } = string.IsNullOrEmpty(Step)
        ? null
        : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Step}\n{Token}\n{Path}\n{Convert.ToBase64String(Parameters)}")));

    /// <summary>Fails with a <see cref="Refusal"/> when the request has another form.</summary>
    public static async Task<ApiRequest> Read(HttpRequest http, string path)
    {
        try
        {
            var data = HttpMethods.IsGet(http.Method) ? http.Query["data"] : (await http.ReadFormAsync(Limits))["data"];
            return new(path, Convert.FromBase64String(data.ToString()), http.Cookies[TokenCookie], http.Headers[StepHeader]);
        }
        catch (Exception e) when (e is FormatException or InvalidDataException or InvalidOperationException or IOException)
        {
            throw Refusal.Unknown();
        }
    }
}

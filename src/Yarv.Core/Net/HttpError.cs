/*
 * Describes a failed call by a code, a text and a priority, for Communicator to hand to the
 * sender. The code is an HTTP status, the server's own number, or an ErrorCode, which
 * GetNetworkErrorCode can also pick by searching a text.
 */
using System.Text.RegularExpressions;
using Yarv.WebAPI.Model;

namespace Dravik.Http;

/// <summary>The failure of a web API call.</summary>
public sealed partial class HttpError : ErrorBase
{
    public static readonly HttpError Timeout =
        new((int)ErrorCode.TIMEOUT, "サーバーへの接続に失敗しました。\n電波の良いところで\nもう一度お試しください。", PriorityType.Error);

    /// <summary>The answer could not be read.</summary>
    public static readonly HttpError Decript = new((int)ErrorCode.DECRIPT_ERROR, "アプリケーションエラーが発生しました。", PriorityType.Error);

    /// <summary>Finds the code in the text.</summary>
    public HttpError(string message) : base(GetNetworkErrorCode(message), message, PriorityType.Warning) { }

    public HttpError(int code, string message, PriorityType priority, bool forceTitle = false, bool moveTwitter = false)
        : base(code, message, priority, forceTitle, moveTwitter) { }

    public HttpError(ErrorInfo error, PriorityType priority) : base(error, priority) { }

    /// <summary>Codes of failures without an HTTP status and without a code from the server.</summary>
    public enum ErrorCode
    {
        DECRIPT_ERROR,
        NETWORK_ERROR,
        CLIENT_ERROR,
        SERVER_ERROR,
        TIMEOUT,
        UNKNOWN,
    }

    /// <summary>
    /// The first match wins, so a text with both 503 and 404 gives SERVER_ERROR. A text without any
    /// of the patterns, such as Communicator's busy message, gives UNKNOWN.
    /// </summary>
    public static int GetNetworkErrorCode(string message) => (int)(
        ServerStatus().IsMatch(message) ? ErrorCode.SERVER_ERROR
        : ClientStatus().IsMatch(message) ? ErrorCode.CLIENT_ERROR
        : NetworkFailure().IsMatch(message) ? ErrorCode.NETWORK_ERROR
        : ErrorCode.UNKNOWN);

    /// <summary>
    /// Not bound to whole numbers: "1500" matches too, by its last three digits.
    /// </summary>
    [GeneratedRegex("5[0-9][0-9]")]
    private static partial Regex ServerStatus();

    [GeneratedRegex("4[0-9][0-9]")]
    private static partial Regex ClientStatus();

    [GeneratedRegex(@"host|java\.io\.(FileNotFound|EOF)Exception")]
    private static partial Regex NetworkFailure();
}

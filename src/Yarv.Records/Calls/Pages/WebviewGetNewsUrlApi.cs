/*
 * Asks for the address of the news page, sending no parameters.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/webview/get-news-url")]
public partial class WebviewGetNewsUrlApi : ProtoGenApi<WebviewGetNewsUrlApiResponse>;

[Model]
public partial class WebviewGetNewsUrlApiParam;

[Model]
public partial class WebviewGetNewsUrlApiResponse
{
    /// <summary>
    /// Nullable, so check it before opening the page.
    /// </summary>
    [Key(1)] public WebviewUrl? NewsUrl { get; set; }
}

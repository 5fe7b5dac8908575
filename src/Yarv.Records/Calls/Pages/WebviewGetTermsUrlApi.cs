/*
 * Asks for the address of the terms page, sending no parameters.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/webview/get-terms-url")]
public partial class WebviewGetTermsUrlApi : ProtoGenApi<WebviewGetTermsUrlApiResponse>;

[Model]
public partial class WebviewGetTermsUrlApiParam;

[Model]
public partial class WebviewGetTermsUrlApiResponse
{
    /// <summary>
    /// Nullable, so check it before opening the page.
    /// </summary>
    [Key(1)] public WebviewUrl? TermsUrl { get; set; }
}

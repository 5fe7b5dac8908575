using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/webview/get-terms-url")]
public partial class WebviewGetTermsUrlApi : ProtoGenApi<WebviewGetTermsUrlApiResponse>;

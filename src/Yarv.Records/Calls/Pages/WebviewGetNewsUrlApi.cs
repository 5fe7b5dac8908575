using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/webview/get-news-url")]
public partial class WebviewGetNewsUrlApi : ProtoGenApi<WebviewGetNewsUrlApiResponse>;

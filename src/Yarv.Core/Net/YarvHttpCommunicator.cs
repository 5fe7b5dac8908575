using System.Net.Http;
using Dravik.Http;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Networking;

/// <summary>Master data comes from the content network, all else from the API host.</summary>
public sealed class YarvHttpCommunicator : Communicator
{
    protected override string GetBaseUrl(ProtoGenApi api) =>
        (api is SchoolMasterApi ? Credentials.ApiCdnHost : Credentials.ApiHost) + "/ajax";

    protected override HttpClient GetClient(ProtoGenApi api) =>
        api is SchoolMasterApi ? Credentials.ContentClient : Credentials.ApiClient;
}

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/debug/master-data")]
public partial class DebugMasterDataApi : ProtoGenApi<DebugMasterDataApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/master-data/dungeons")]
public partial class MasterDataDungeonsApi : ProtoGenApi<MasterDataDungeonsApiResponse>;

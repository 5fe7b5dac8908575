using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/emblem-list")]
public partial class RushEmblemListApi : ProtoGenApi<RushEmblemListApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/emblem-set")]
public partial class RushEmblemSetApi : ProtoGenApi<RushEmblemSetApiResponse>;

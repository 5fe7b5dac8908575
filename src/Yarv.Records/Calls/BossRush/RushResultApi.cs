using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/result")]
public partial class RushResultApi : ProtoGenApi<RushResultApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/start")]
public partial class RushStartApi : ProtoGenApi<RushStartApiResponse>;

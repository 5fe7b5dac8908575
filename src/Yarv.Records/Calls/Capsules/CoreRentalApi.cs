using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/rental")]
public partial class CoreRentalApi : ProtoGenApi<CoreRentalApiResponse>;

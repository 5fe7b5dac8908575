using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/free-rental")]
public partial class CoreFreeRentalApi : ProtoGenApi<CoreFreeRentalApiResponse>;

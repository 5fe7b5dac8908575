using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gold/can-purchase")]
public partial class GoldCanPurchaseApi : ProtoGenApi<GoldCanPurchaseApiResponse>;

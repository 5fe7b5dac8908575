using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/buy")]
public partial class ShopBuyApi : ProtoGenApi<ShopBuyApiResponse>;

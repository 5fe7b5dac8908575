using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/other-sell")]
public partial class ShopOtherSellApi : ProtoGenApi<ShopOtherSellApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/list")]
public partial class ShopListApi : ProtoGenApi<ShopListApiResponse>;

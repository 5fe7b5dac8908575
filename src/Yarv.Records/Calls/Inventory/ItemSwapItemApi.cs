using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/swap-item")]
public partial class ItemSwapItemApi : ProtoGenApi<ItemSwapItemApiResponse>;

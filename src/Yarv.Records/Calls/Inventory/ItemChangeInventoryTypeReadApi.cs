using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/change-inventory-type-read")]
public partial class ItemChangeInventoryTypeReadApi : ProtoGenApi<ItemChangeInventoryTypeReadApiResponse>;

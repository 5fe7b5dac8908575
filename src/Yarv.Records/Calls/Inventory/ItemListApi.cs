using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/list")]
public partial class ItemListApi : ProtoGenApi<ItemListApiResponse>;

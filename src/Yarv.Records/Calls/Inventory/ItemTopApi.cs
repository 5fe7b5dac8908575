using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/top")]
public partial class ItemTopApi : ProtoGenApi<ItemTopApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/latest-items")]
public partial class QuestLatestItemsApi : ProtoGenApi<QuestLatestItemsApiResponse>;

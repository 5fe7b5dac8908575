using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/check-vistrel-history")]
public partial class QuestCheckVistrelHistoryApi : ProtoGenApi<QuestCheckVistrelHistoryApiResponse>;

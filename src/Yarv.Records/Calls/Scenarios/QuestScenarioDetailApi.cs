using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-detail")]
public partial class QuestScenarioDetailApi : ProtoGenApi<QuestScenarioDetailApiResponse>;

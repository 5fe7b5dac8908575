using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-list")]
public partial class QuestScenarioListApi : ProtoGenApi<QuestScenarioListApiResponse>;

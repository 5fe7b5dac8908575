using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-cancel")]
public partial class QuestScenarioCancelApi : ProtoGenApi<QuestScenarioCancelApiResponse>;

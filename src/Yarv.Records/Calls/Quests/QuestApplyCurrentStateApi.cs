using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/apply-current-state")]
public partial class QuestApplyCurrentStateApi : ProtoGenApi<QuestApplyCurrentStateApiResponse>;

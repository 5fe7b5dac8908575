using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/finish")]
public partial class QuestFinishApi : ProtoGenApi<QuestFinishApiResponse>;

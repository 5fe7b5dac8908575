using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/start")]
public partial class QuestStartApi : ProtoGenApi<QuestStartApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/message-read")]
public partial class QuestMessageReadApi : ProtoGenApi<QuestMessageReadApiResponse>;

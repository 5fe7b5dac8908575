using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/check-message")]
public partial class QuestCheckMessageApi : ProtoGenApi<QuestCheckMessageApiResponse>;

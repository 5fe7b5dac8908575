using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/cancel")]
public partial class QuestCancelApi : ProtoGenApi<QuestCancelApiResponse>;

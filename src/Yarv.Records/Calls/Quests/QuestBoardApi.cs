using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/board")]
public partial class QuestBoardApi : ProtoGenApi<QuestBoardApiResponse>;

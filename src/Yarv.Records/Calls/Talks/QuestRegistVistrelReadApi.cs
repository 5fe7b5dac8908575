using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/regist-vistrel-read")]
public partial class QuestRegistVistrelReadApi : ProtoGenApi<QuestRegistVistrelReadApiResponse>;

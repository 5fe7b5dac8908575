using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/contact-group-list")]
public partial class QuestContactGroupListApi : ProtoGenApi<QuestContactGroupListApiResponse>;

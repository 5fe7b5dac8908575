using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/get-user-field-list")]
public partial class QuestGetUserFieldListApi : ProtoGenApi<QuestGetUserFieldListApiResponse>;

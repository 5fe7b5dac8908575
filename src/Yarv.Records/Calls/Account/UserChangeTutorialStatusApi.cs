using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/change-tutorial-status")]
public partial class UserChangeTutorialStatusApi : ProtoGenApi<UserChangeTutorialStatusApiResponse>;

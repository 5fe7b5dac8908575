using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ability/update-prev-level-list")]
public partial class AbilityUpdatePrevLevelListApi : ProtoGenApi<AbilityUpdatePrevLevelListApiResponse>;

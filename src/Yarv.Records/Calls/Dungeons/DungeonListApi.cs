using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/list")]
public partial class DungeonListApi : ProtoGenApi<DungeonListApiResponse>;

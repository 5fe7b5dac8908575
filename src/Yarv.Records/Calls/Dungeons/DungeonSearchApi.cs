using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/search")]
public partial class DungeonSearchApi : ProtoGenApi<DungeonSearchApiResponse>;

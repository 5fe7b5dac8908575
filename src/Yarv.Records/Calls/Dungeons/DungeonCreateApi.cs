using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/create")]
public partial class DungeonCreateApi : ProtoGenApi<DungeonCreateApiResponse>;

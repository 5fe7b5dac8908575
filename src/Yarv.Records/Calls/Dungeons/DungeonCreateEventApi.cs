using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/create-event")]
public partial class DungeonCreateEventApi : ProtoGenApi<DungeonCreateEventApiResponse>;

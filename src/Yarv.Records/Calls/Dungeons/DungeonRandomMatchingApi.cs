using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/random-matching")]
public partial class DungeonRandomMatchingApi : ProtoGenApi<DungeonRandomMatchingApiResponse>;

using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

/// <summary>Tells friends the number of the player's party.</summary>
[Call("/dungeon/invite")]
public partial class DungeonInviteApi : ProtoGenApi<DungeonInviteApiResponse>;

using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

/// <summary>Tells friends the number of the player's party.</summary>
[Call("/dungeon/invite")]
public partial class DungeonInviteApi : ProtoGenApi<DungeonInviteApiResponse>;

[Model]
public partial class DungeonInviteApiParam
{
    [Key(1)] public List<int> UserIds { get; set; }
}

[Model]
public partial class DungeonInviteApiResponse
{
    /// <summary>At least one of them plays now.</summary>
    [Key(1)] public bool Success { get; set; }
}

using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ability/update-prev-level-list")]
public partial class AbilityUpdatePrevLevelListApi : ProtoGenApi<AbilityUpdatePrevLevelListApiResponse>;

/// <summary>Tells that the player has seen the levels of some abilities.</summary>
[Model]
public partial class AbilityUpdatePrevLevelListApiParam
{
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary><see cref="AbilityType"/> values.</summary>
    [Key(2)] public List<int> AbilityTypes { get; set; }
}

[Model]
public partial class AbilityUpdatePrevLevelListApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
}

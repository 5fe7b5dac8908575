using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Tells that the player has seen the levels of some abilities.</summary>
[Model]
public partial class AbilityUpdatePrevLevelListApiParam
{
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary><see cref="AbilityType"/> values.</summary>
    [Key(2)] public List<int> AbilityTypes { get; set; }
}

using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The event bonuses of an owned character.</summary>
[Model]
public partial class UserCharacterActiveBonusGroup
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public List<int> ActiveBonusGroupIds { get; set; }
}

/*
 * What /chara/change-limit-break sends: the character, the job, the level to reach and the
 * materials for it.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Raises a job by a level.</summary>
[Model]
public partial class CharaChangeLimitBreakApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }
    [Key(3)] public int AfterLimitBreakLevel { get; set; }
    [Key(4)] public List<UserGeneralItem> MaterialItems { get; set; }
}

/*
 * Tells which abilities of one owned character have a new level.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class AbilityNotifyApiParam
{
    /// <summary>The owned character.</summary>
    [Key(1)] public long CharaId { get; set; }

    /// <summary>
    /// Each entry repeats a user and character id of its own.
    /// </summary>
    [Key(2)] public List<AbilityData> LevelUpAbilities { get; set; }
}

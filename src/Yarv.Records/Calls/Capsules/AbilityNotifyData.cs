/*
 * Ties a character to a level-up that may be null and a list of derived ability changes.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A character's ability that grew.</summary>
[Model]
public partial class AbilityNotifyData
{
    [Key(1)] public UserCharacter Character { get; set; }
    [Key(2)] public AbilityData? Levelup { get; set; }
    [Key(3)] public List<AbilityData> Derivation { get; set; }
}

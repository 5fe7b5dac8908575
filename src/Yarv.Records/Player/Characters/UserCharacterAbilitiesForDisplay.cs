/*
 * Pairs one owned character with its abilities as a screen shows them, with unlock conditions and
 * lock states.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharacterAbilitiesForDisplay
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int NeedExpToNextGrade { get; set; }
    [Key(3)] public List<UserCharacterAbilityForDisplay> Abilities { get; set; }
}

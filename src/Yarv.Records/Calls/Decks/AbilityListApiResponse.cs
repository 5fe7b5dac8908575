/*
 * Holds the answer of the ability list call: abilities for display, descriptions of the experience
 * conditions, and character records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class AbilityListApiResponse
{
    [Key(1)] public List<UserCharacterAbilitiesForDisplay> UserCharacterAbilityArray { get; set; }
    [Key(2)] public List<AbilityGainExpTypeCondDesc> AbilityGainExpTypeCondDescs { get; set; }
    [Key(3)] public List<UserCharacter> UserCharacters { get; set; }
}

/*
 * Holds the answer to marking ability levels as seen: a success flag and ability records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class AbilityUpdatePrevLevelListApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
}

/*
 * Carries the answer of a character list call as one list of UserCharacter records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaListApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
}

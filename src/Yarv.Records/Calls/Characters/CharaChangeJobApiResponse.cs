/*
 * Answer to /chara/change-job: a list of characters, not just one.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaChangeJobApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
}

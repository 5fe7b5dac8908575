/*
 * Answer to /chara/equip: a list of characters that may be null.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model(Contained = true)]
public partial class CharaEquipApiResponse
{
    [Key(1)] public List<UserCharacter>? UserCharacters { get; set; }
}

/*
 * Answer to /chara/change-limit-break: a list of characters and one of material items.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaChangeLimitBreakApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(2)] public List<UserItem> UserMaterialItems { get; set; }
}

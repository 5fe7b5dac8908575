/*
 * Has the same shape and keys as UserCharacterActiveBonusGroup; the list can hold several ids
 * despite its singular name.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharacterActiveBonusGroupId
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public List<int> ActiveBonusGroupId { get; set; }
}

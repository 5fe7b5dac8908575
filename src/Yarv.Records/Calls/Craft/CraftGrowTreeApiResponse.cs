/*
 * Holds the answer of the grow call: the raised piece by itself, then the user, item, equipment
 * and character records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CraftGrowTreeApiResponse
{
    [Key(1)] public UserEquipment UserGrowResult { get; set; }
    [Key(2)] public User User { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public List<UserCharacter> UserCharacters { get; set; }
}

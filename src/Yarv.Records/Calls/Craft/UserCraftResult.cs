using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>What one crafting made: one of the three lists holds it.</summary>
[Model]
public partial class UserCraftResult
{
    [Key(1)] public List<UserItem>? UserItems { get; set; }
    [Key(2)] public List<UserFood>? UserFoods { get; set; }
    [Key(3)] public List<UserEquipment>? UserEquipments { get; set; }
}

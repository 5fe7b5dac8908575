using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A page of the inventory: one of the lists holds it.</summary>
[Model(Contained = true)]
public partial class ItemListApiResponse
{
    [Key(1)] public List<UserItem> UserItems { get; set; }
    [Key(2)] public List<UserFood> UserFoods { get; set; }
    [Key(3)] public List<UserRecipe> UserRecipes { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public int Page { get; set; }
    [Key(6)] public int MaxPage { get; set; }
    [Key(7)] public int TotalCount { get; set; }
}

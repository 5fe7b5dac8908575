using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestLatestItemsApiResponse
{
    [Key(1)] public List<UserItem> UserItems { get; set; }

    /// <summary>The whole list, if equipment was asked for.</summary>
    [Key(2)] public List<UserEquipment>? UserEquipments { get; set; }

    [Key(3)] public List<UserFood> UserFoods { get; set; }
}

using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/latest-items")]
public partial class QuestLatestItemsApi : ProtoGenApi<QuestLatestItemsApiResponse>;

/// <summary>Asks how much the player holds of some things, before they are handed over.</summary>
[Model]
public partial class QuestLatestItemsApiParam
{
    [Key(1)] public List<int>? ItemCategories { get; set; }
    [Key(2)] public List<int>? ItemGroupIds { get; set; }
    [Key(3)] public List<int> ItemIds { get; set; }
}

[Model]
public partial class QuestLatestItemsApiResponse
{
    [Key(1)] public List<UserItem> UserItems { get; set; }

    /// <summary>The whole list, if equipment was asked for.</summary>
    [Key(2)] public List<UserEquipment>? UserEquipments { get; set; }

    [Key(3)] public List<UserFood> UserFoods { get; set; }
}

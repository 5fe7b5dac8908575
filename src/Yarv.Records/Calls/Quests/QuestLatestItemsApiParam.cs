using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Asks how much the player holds of some things, before they are handed over.</summary>
[Model]
public partial class QuestLatestItemsApiParam
{
    [Key(1)] public List<int>? ItemCategories { get; set; }
    [Key(2)] public List<int>? ItemGroupIds { get; set; }
    [Key(3)] public List<int> ItemIds { get; set; }
}

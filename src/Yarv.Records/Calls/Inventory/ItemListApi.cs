using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/item/list")]
public partial class ItemListApi : ProtoGenApi<ItemListApiResponse>;

/// <summary>Asks for a page of the inventory. The lists name what the player has filtered out.</summary>
[Model]
public partial class ItemListApiParam
{
    /// <summary>An <see cref="Model.InventoryType"/>.</summary>
    [Key(1)] public int InventoryType { get; set; }

    [Key(2)] public int Page { get; set; }

    /// <summary><see cref="NarrowingType"/> values.</summary>
    [Key(3)] public List<int>? OffNarrowingTypes { get; set; }

    /// <summary><see cref="ElementType"/> values.</summary>
    [Key(4)] public List<int>? OffNarrowingElementTypes { get; set; }

    /// <summary>0 for all, 1 for women, 2 for men.</summary>
    [Key(5)] public List<int>? OffNarrowingGenderTypes { get; set; }

    [Key(6)] public SortType SortType { get; set; }
    [Key(7)] public OrderType OrderType { get; set; }

    /// <summary>0 for equipment, 1 for pieces worn for their looks.</summary>
    [Key(8)] public List<int>? OffNarrowingFashionTypes { get; set; }
}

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

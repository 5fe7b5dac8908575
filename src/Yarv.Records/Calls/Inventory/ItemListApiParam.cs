using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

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

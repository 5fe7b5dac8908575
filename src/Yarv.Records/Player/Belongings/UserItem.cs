using System;

namespace Yarv.WebAPI.Model;

/// <summary>A stack of items that the player holds.</summary>
[Model]
public partial class UserItem
{
    /// <summary>Names the stack, not the kind of item.</summary>
    [Key(1)] public long Id { get; set; }

    [Key(2)] public int ItemId { get; set; }
    [Key(3)] public ItemSubCategory Type { get; set; }
    [Key(4)] public int Amount { get; set; }
    [Key(5)] public DateTime UpdatedAt { get; set; }
}

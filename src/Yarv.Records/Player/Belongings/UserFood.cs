using System;

namespace Yarv.WebAPI.Model;

/// <summary>A stack of food that the player holds.</summary>
[Model]
public partial class UserFood
{
    /// <summary>Names the stack, not the kind of food.</summary>
    [Key(1)] public long Id { get; set; }

    [Key(2)] public int FoodId { get; set; }
    [Key(3)] public int Amount { get; set; }
    [Key(4)] public DateTime UpdatedAt { get; set; }
}

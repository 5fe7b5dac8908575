using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(28)]
public partial class MealPcApi : ProtoGenTqxApi<MealPcApiResponse>;

/// <summary>The player eats, or hands food to someone.</summary>
[Model]
public partial class MealPcApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(3)] public int FoodId { get; set; }

    /// <summary>The eater's, after the meal.</summary>
    [Key(4)] public Hunger? Hunger { get; set; }

    [Key(5)] public int ToUserId { get; set; }

    /// <summary>What is left of the stack.</summary>
    [Key(6)] public int RemainFoodNum { get; set; }

    /// <summary>Those whom the meal changed.</summary>
    [Key(7)] public List<ResumeCharacter>? Characters { get; set; }
}

[Model]
public partial class MealPcApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public int UserId { get; set; }
    [Key(3)] public int FoodId { get; set; }
    [Key(4)] public int ToUserId { get; set; }
}

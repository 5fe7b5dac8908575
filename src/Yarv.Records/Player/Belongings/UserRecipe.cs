namespace Yarv.WebAPI.Model;

/// <summary>A recipe that the player holds.</summary>
[Model]
public partial class UserRecipe
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int RecipeId { get; set; }
    [Key(3)] public bool IsNew { get; set; }
    [Key(4)] public int Count { get; set; }
    [Key(5)] public int RemainingUsageCount { get; set; }
    [Key(6)] public ItemSubCategory CraftItemType { get; set; }

    /// <summary>The recipe never runs out.</summary>
    [Key(7)] public bool IsPermanent { get; set; }
}

using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterRecipe
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public ItemCategory Category { get; set; }
    [Key(4)] public ItemSubCategory Type { get; set; }
    [Key(5)] public CraftType CraftType { get; set; }
    [Key(6)] public string Desc { get; set; }
    [Key(7)] public ItemCategory CraftItemCategory { get; set; }
    [Key(8)] public ItemSubCategory CraftItemType { get; set; }
    [Key(9)] public int CraftItemId { get; set; }
    [Key(10)] public bool IsPermanent { get; set; }

    /// <summary>How often one copy can be used, unless the recipe is permanent.</summary>
    [Key(11)] public int UsageCount { get; set; }

    /// <summary>What one craft costs.</summary>
    [Key(12)] public int Money { get; set; }

    /// <summary>For one craft.</summary>
    [Key(13)] public List<GeneralItem> Materials { get; set; }

    [Key(14)] public int IconId { get; set; }

    /// <summary>1 for a recipe, 2 and 3 for a tablet.</summary>
    [Key(15)] public int RecipeCategory { get; set; }
}

/*
 * Holds the request of the make call: a recipe, a number of pieces and their materials.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CraftMakeApiParam
{
    [Key(1)] public int RecipeId { get; set; }
    [Key(2)] public int Num { get; set; }

    /// <summary>For all pieces together.</summary>
    [Key(3)] public List<UserGeneralItem> CraftMaterials { get; set; }
}

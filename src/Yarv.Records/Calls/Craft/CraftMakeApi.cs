/*
 * Declares the /craft/make call, which sends a recipe, a number of pieces and the materials to
 * use. The answer gives what was made in UserCraftResult, next to user records, recipes and quest
 * markers for the craft room.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/make")]
public partial class CraftMakeApi : ProtoGenApi<CraftMakeApiResponse>;

[Model]
public partial class CraftMakeApiParam
{
    [Key(1)] public int RecipeId { get; set; }
    /// <summary>
    /// CraftMaterials covers this whole number: with 3 here, it holds the materials of three
    /// pieces, not of one.
    /// </summary>
    [Key(2)] public int Num { get; set; }

    /// <summary>For all pieces together.</summary>
    [Key(3)] public List<UserGeneralItem> CraftMaterials { get; set; }
}

[Model]
public partial class CraftMakeApiResponse
{
    /// <summary>
    /// What was made sits in one of its three nullable lists.
    /// </summary>
    [Key(1)] public UserCraftResult UserCraftResult { get; set; }
    [Key(2)] public User User { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserFood> UserFoods { get; set; }
    [Key(5)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(6)] public List<UserRecipe> UserRecipes { get; set; }
    [Key(7)] public QuestNaviState QuestNaviStateWeapon { get; set; }
    [Key(8)] public QuestNaviState QuestNaviStateArmor { get; set; }
    [Key(9)] public QuestNaviState QuestNaviStateCooking { get; set; }
    [Key(10)] public QuestNaviState QuestNaviStateItem { get; set; }
    [Key(11)] public List<int> MainQuestingTargetRecipeIds { get; set; }
    [Key(12)] public List<int> SideQuestingTargetRecipeIds { get; set; }
    [Key(13)] public List<UserCharacter> UserCharacters { get; set; }
}

/*
 * Declares the /craft/top call, which sends an empty request and gets back the state of the craft
 * room. The answer splits its new-recipe marks and quest states by weapon, armour, cooking and
 * item, and adds the recipes and the user's belongings.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/top")]
public partial class CraftTopApi : ProtoGenApi<CraftTopApiResponse>;

[Model]
public partial class CraftTopApiParam;

/// <summary>Everything that the craft room shows.</summary>
[Model]
public partial class CraftTopApiResponse
{
    [Key(1)] public User User { get; set; }

    /// <summary>Above 0 while there are recipes that the player hasn't seen.</summary>
    [Key(2)] public int IsNewWeaponRecipe { get; set; }

    /// <summary>
    /// Read like the weapon mark: an int that is compared with 0, not a bool. The same goes for
    /// cooking and items.
    /// </summary>
    [Key(3)] public int IsNewArmorRecipe { get; set; }
    [Key(4)] public int IsNewCookingRecipe { get; set; }
    [Key(5)] public int IsNewItemRecipe { get; set; }
    [Key(6)] public QuestNaviState QuestNaviStateWeapon { get; set; }
    [Key(7)] public QuestNaviState QuestNaviStateArmor { get; set; }
    [Key(8)] public QuestNaviState QuestNaviStateCooking { get; set; }
    [Key(9)] public QuestNaviState QuestNaviStateItem { get; set; }
    /// <summary>
    /// Recipe ids, kept apart for main and side quests.
    /// </summary>
    [Key(10)] public List<int> MainQuestingTargetRecipeIds { get; set; }
    [Key(11)] public List<int> SideQuestingTargetRecipeIds { get; set; }
    [Key(12)] public List<UserRecipe> UserRecipes { get; set; }
    [Key(13)] public List<UserItem> UserItems { get; set; }
    [Key(14)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(15)] public List<UserFood> UserFoods { get; set; }
    [Key(16)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(17)] public int ActiveSpecificBonusEventId { get; set; }
}

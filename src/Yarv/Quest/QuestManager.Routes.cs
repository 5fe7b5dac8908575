using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What quests ask for, and where it comes from.
public sealed partial class QuestManager
{
    /// <summary>Its quests hang on every board.</summary>
    public static bool IsCommonBoard(int boardId) =>
        MasterDataManager.I.MasterGeneralParamLists.GetList(GeneralParamsGroupId.CommonBoardIds).Any(row => row.Val == boardId);

    /// <summary>Enemies that drop an item, always or for that quest.</summary>
    public static List<int> GetItemIdToDropEnemyIds(int itemId, int questId) =>
    [
        .. from route in MasterDataManager.I.MasterItemRoutes.GetListFromItemId(itemId)
           where route.TargetType == CraftMaterialHintType.EnemyDrop && (route.TargetArg3 == 0 || route.TargetArg3 == questId)
           select route.TargetArg2,
    ];

    /// <summary>What there is to collect that may hold an item.</summary>
    public static HashSet<int> ItemIdToRewardGroupIds(int itemId) =>
    [
        .. from route in MasterDataManager.I.MasterItemRoutes.GetListFromItemId(itemId)
           where route.TargetType == CraftMaterialHintType.Collect
           select route.TargetArg4,
    ];

    /// <summary>A recipe is what the target asks for, or what leads to it.</summary>
    public static bool IsTargetRecipe(TargetParam target) => GetTargetRecipeId(target) != 0;

    /// <summary>0 for a target that has nothing to do with a recipe.</summary>
    public static int GetTargetRecipeId(TargetParam target)
    {
        if (target.TargetType == TargetType.CraftRecipe)
            return target.TargetValue;
        if (target.NaviType == NaviType.Craft)
            return target.NaviValue;
        return target.TargetType == TargetType.OwnItem && ItemRules.GetItemCategory(target.TargetValue) == ItemCategory.Recipe
            ? target.TargetValue
            : 0;
    }

    /// <summary>The player has to get a recipe first.</summary>
    public static bool IsMissingRecipe(TargetParam target) => GetTargetRecipeId(target) is > 0 and var recipe && !IsOwnRecipe(recipe);

    public static bool IsOwnRecipe(int recipeId) => GlobalDataManager.I.ItemManager.GetAmountRecipe(recipeId) != 0;

    /// <summary>The story to which the target itself leads; 0 for any.</summary>
    public static int GetPriorityScenarioId(TargetParam target) =>
        target is { IsNavigate: true, NaviType: NaviType.BoardScenario } ? target.NaviValue : 0;

    /// <summary>The story that brings the recipe, if one does.</summary>
    public static MasterItemRoute? RecipeIdToScenarioItemRoute(int recipeId, TargetParam target)
    {
        var wanted = GetPriorityScenarioId(target);
        foreach (var route in MasterDataManager.I.MasterItemRoutes.GetListFromItemId(recipeId))
            if (route.TargetType == CraftMaterialHintType.QuestReward && (wanted == 0 || route.TargetArg1 == wanted))
                return route;
        return null;
    }

    /// <summary>One of its quests is open.</summary>
    public bool IsQuestingScenario(int scenarioId) =>
        OpenQuestModels.Exists(quest => GetMasterOpenQuest(quest.QuestId)?.ScenarioId == scenarioId);
}

/*
 * Answers the calls of the craft room: what it shows on entering, making things, growing
 * equipment, turning it into fashion and marking recipes as seen. The handlers let player.Crafting
 * do the work and then send back the player's lists. Those answers carry whole lists and not just
 * the changes, so the work has to be done before the lists are read.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The craft room.</summary>
static class CraftCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((CraftTopApi _, Player player) =>
        {
            // Asked once for the whole answer, so that the marks of the four kinds and the two
            // lists of targets fit together.
            var wanted = player.Crafting.WantedRecipes();
            return new CraftTopApiResponse
            {
                User = player.ToUser(),
                IsNewWeaponRecipe = CountNew(player, ItemSubCategory.WeaponRecipe),
                IsNewArmorRecipe = CountNew(player, ItemSubCategory.ArmorRecipe),
                IsNewCookingRecipe = CountNew(player, ItemSubCategory.CookingRecipe),
                IsNewItemRecipe = CountNew(player, ItemSubCategory.ItemRecipe),
                QuestNaviStateWeapon = wanted.MarkOf(ItemSubCategory.WeaponRecipe),
                QuestNaviStateArmor = wanted.MarkOf(ItemSubCategory.ArmorRecipe),
                QuestNaviStateCooking = wanted.MarkOf(ItemSubCategory.CookingRecipe),
                QuestNaviStateItem = wanted.MarkOf(ItemSubCategory.ItemRecipe),
                MainQuestingTargetRecipeIds = wanted.Main,
                SideQuestingTargetRecipeIds = wanted.Side,
                UserRecipes = player.State.Recipes,
                UserItems = player.State.Items,
                UserEquipments = player.State.Equipments,
                UserFoods = player.State.Foods,
                UserCharacters = player.Characters.ToRecords(),
            };
        });

        calls.Add((CraftMakeApi call, Player player) =>
        {
            var made = player.Crafting.Make(call.Param.RecipeId, call.Param.Num, call.Param.CraftMaterials ?? []);
            // Asked after making, so that the marks take account of what was just made.
            var wanted = player.Crafting.WantedRecipes();
            // The recipes are copied into a new list, unlike the items, equipment and foods, which
            // are handed over as the state holds them.
            var answer = new CraftMakeApiResponse
            {
                UserCraftResult = made,
                User = player.ToUser(),
                UserRecipes = [.. player.State.Recipes],
                UserItems = player.State.Items,
                UserEquipments = player.State.Equipments,
                UserFoods = player.State.Foods,
                QuestNaviStateWeapon = wanted.MarkOf(ItemSubCategory.WeaponRecipe),
                QuestNaviStateArmor = wanted.MarkOf(ItemSubCategory.ArmorRecipe),
                QuestNaviStateCooking = wanted.MarkOf(ItemSubCategory.CookingRecipe),
                QuestNaviStateItem = wanted.MarkOf(ItemSubCategory.ItemRecipe),
                MainQuestingTargetRecipeIds = wanted.Main,
                SideQuestingTargetRecipeIds = wanted.Side,
                UserCharacters = player.Characters.ToRecords(),
            };
            // Has to come after the answer is built: its copy of the recipes keeps the entries as
            // they were listed before this call. Moved further up, the client wouldn't be told of
            // a recipe dropped here.
            player.Crafting.DropUsedUp();
            return answer;
        });

        // Grow stands first because initialisers run in order; the user, items and equipment below
        // are then read after the materials are spent.
        calls.Add((CraftGrowTreeApi call, Player player) => new CraftGrowTreeApiResponse
        {
            UserGrowResult = player.Crafting.Grow(
                call.Param.GrowUserEquipmentId, call.Param.GrowFrameNum, call.Param.GrowFrameLevel, call.Param.MaterialItems ?? []),
            User = player.ToUser(),
            UserItems = player.State.Items,
            UserEquipments = player.State.Equipments,
            UserCharacters = player.Characters.ToRecords(),
        });

        // Relies on the same order: the change comes first, the lists after it.
        calls.Add((CraftChangeToFashionApi call, Player player) => new CraftChangeToFashionApiResponse
        {
            UserFashionResult = player.Crafting.ChangeToFashion(call.Param.FashionUserEquipmentId),
            User = player.ToUser(),
            UserItems = player.State.Items,
            UserEquipments = player.State.Equipments,
            UserCharacters = player.Characters.ToRecords(),
        });

        calls.Add((CraftChangeRecipeToExistingApi call, Player player) =>
        {
            // Takes the new mark off recipes of the type asked for. ItemSubCategory.None as the
            // item type means the whole recipe type; another value narrows it to recipes that make
            // that kind of item.
            foreach (var recipe in player.State.Recipes)
                if (player.Game.World.Recipes[recipe.RecipeId].Type == call.Param.RecipeType
                    && (call.Param.CraftItemType == ItemSubCategory.None || recipe.CraftItemType == call.Param.CraftItemType))
                    recipe.IsNew = false;
            return new CraftChangeRecipeToExistingApiResponse();
        });
    }

    /// <summary>
    /// Gives a number and not a flag, although the fields it fills are named IsNew: three unseen
    /// weapon recipes give 3. Each recipe the player holds has to have a row in the world data.
    /// </summary>
    static int CountNew(Player player, ItemSubCategory kind) =>
        player.State.Recipes.Count(recipe => recipe.IsNew && player.Game.World.Recipes[recipe.RecipeId].Type == kind);
}

/*
 * Carries each answer into the lists that the rest of the class reads and changes. Every answer
 * overload picks one of two paths: Replace swaps the contents of whole lists, Update merges items,
 * foods and recipes by kind. Both hand the equipment to UpdateEquipData, which raises
 * AllItemSetingCallBack; the merging methods raise AddItemCallBack per entry instead. The lists
 * themselves are never exchanged, only their contents.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the web API's answers bring: some whole lists, some only what has changed. An absent list changes nothing.
public sealed partial class ItemManager
{
    public void UpdateItemsData(SchoolLoginApiResponse res)
    {
        Replace(HonoraryTitleIds, res.CompletedHonoraryTitleIds);
        Replace(res.UserItems, res.UserEquipments, res.UserFoods, res.UserRecipes);
    }

    public void UpdateItemsData(CraftTopApiResponse res) => Replace(res.UserItems, res.UserEquipments, res.UserFoods, res.UserRecipes);

    public void UpdateItemsData(CraftMakeApiResponse res) => Replace(res.UserItems, res.UserEquipments, res.UserFoods, res.UserRecipes);

    public void UpdateItemsData(CraftChangeToFashionApiResponse res) => Replace(res.UserItems, res.UserEquipments);

    public void UpdateItemsData(ShopBuyApiResponse res) => Replace(res.UserItems, res.UserEquipments, res.UserFoods);

    public void UpdateItemsData(ShopOtherSellApiResponse res) => Replace(res.UserItems, res.UserEquipments, res.UserFoods);

    public void UpdateItemsData(ItemSwapItemApiResponse res) => Replace(res.UserItems, res.UserEquipments);

    public void UpdateItemsData(CraftGrowTreeApiResponse res) => Update(res.UserItems, res.UserEquipments);

    public void UpdateItemsData(QuestStartApiResponse res) => Update(res.UserItems, res.UserEquipments, res.UserFoods, res.UserRecipes);

    public void UpdateItemsData(QuestFinishApiResponse res)
    {
        Update(res.UserItems, res.UserEquipments, res.UserFoods, res.UserRecipes);
        // Here Value is the Id of one piece, not a quantity, so other pieces of the same kind
        // stay. This runs after Update, which may just have refilled the list.
        foreach (var consumed in res.ConsumeItems ?? [])
            if (GetItemCategory(consumed.ItemId) == ItemCategory.Equipment)
                UserEquipments.RemoveAll(e => e.Id == consumed.Value);
    }

    public void UpdateEquipData(List<UserEquipment>? updateEquipments)
    {
        Replace(UserEquipments, updateEquipments);
        // Raised even when the list was null, because the private Replace relies on it to announce
        // the other lists too.
        AllItemSetingCallBack?.Invoke();
    }

    /// <summary>Some of the player's pieces as they are now. The others stay.</summary>
    public void MergeEquipData(IReadOnlyCollection<UserEquipment> pieces)
    {
        // The ids are gathered first, so the old record of a piece goes before its new one is
        // added and no Id is held twice.
        var ids = pieces.Select(static piece => piece.Id).ToHashSet();
        UserEquipments.RemoveAll(held => ids.Contains(held.Id));
        UserEquipments.AddRange(pieces);
    }

    public void UpdateEquipData(UserEquipment updateEquipment) => UserEquipments.Add(updateEquipment);

    /// <summary>There is one stack of each kind, also of what the room has given before the servers gave it a number.</summary>
    public void UpdateItemData(IReadOnlyList<UserItem>? updateItems)
    {
        foreach (var item in updateItems ?? [])
        {
            UpdatedItemIds.Add(item.ItemId);
            var index = UserItems.FindIndex(i => i.ItemId == item.ItemId);
            // −1 stands for a kind not held yet, so that even a first amount of 0 is reported.
            // With 3 held, an answer of 5 is reported and another 3 is not.
            var before = index < 0 ? -1 : UserItems[index].Amount;
            if (index < 0)
                UserItems.Add(item);
            else
                UserItems[index] = item;
            if (item.Amount != before)
                AddItemCallBack?.Invoke(item.ItemId, item.Amount);
        }

        LogItems();
    }

    public void UpdateFoodData(IReadOnlyList<UserFood>? updateFoods)
    {
        foreach (var food in updateFoods ?? [])
            UpdateFoodData(food, true);
    }

    /// <summary>There is one stack of each kind, also of what a draw has brought before the servers gave it a number.</summary>
    /// <param name="updateUpdatedAt">The food counts as just received.</param>
    public void UpdateFoodData(UserFood updateFood, bool updateUpdatedAt)
    {
        var held = UserFoods.Find(f => f.FoodId == updateFood.FoodId);
        // Taken over before the early return: food from AddFood has no Id of its own, and
        // SubGeneralItem finds food by Id.
        if (held is not null)
            held.Id = updateFood.Id;
        // Food not held counts as 0, so an answer of 0 for it adds nothing.
        if ((held?.Amount ?? 0) == updateFood.Amount)
            return;
        if (held is null)
            UserFoods.Add(updateFood);
        else if (updateFood.Amount == 0)
            UserFoods.Remove(held);
        else
        {
            held.Amount = updateFood.Amount;
            if (updateUpdatedAt)
                held.UpdatedAt = updateFood.UpdatedAt;
        }

        AddItemCallBack?.Invoke(updateFood.FoodId, updateFood.Amount);
    }

    public void UpdateRecipeData(IReadOnlyList<UserRecipe>? userRecipes)
    {
        foreach (var recipe in userRecipes ?? [])
        {
            UpdatedItemIds.Add(recipe.RecipeId);
            UserRecipes.RemoveAll(r => r.RecipeId == recipe.RecipeId);
            UserRecipes.Add(recipe);
            AddItemCallBack?.Invoke(recipe.RecipeId, CountOf(recipe));
        }
    }

    static void Replace<T>(List<T> held, List<T>? by)
    {
        // If both are the same list, Clear would empty the source before it is copied.
        if (by is null || by == held)
            return;
        held.Clear();
        held.AddRange(by);
    }

    void Replace(List<UserItem>? items, List<UserEquipment>? equipments = null, List<UserFood>? foods = null, List<UserRecipe>? recipes = null)
    {
        Replace(UserItems, items);
        LogItems();
        Replace(UserFoods, foods);
        Replace(UserRecipes, recipes);
        // Last, so that whoever hears the event finds all the lists already replaced.
        UpdateEquipData(equipments);
    }

    void Update(List<UserItem>? items, List<UserEquipment>? equipments, List<UserFood>? foods = null, List<UserRecipe>? recipes = null)
    {
        // Equipment comes as a whole list even here, and its event precedes the merging; later
        // changes are told one by one.
        UpdateEquipData(equipments);
        UpdateItemData(items);
        UpdateFoodData(foods);
        UpdateRecipeData(recipes);
    }
}

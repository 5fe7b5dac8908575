using System;
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player owns, kept as the servers tell it, and as the game itself takes and gives.</summary>
public sealed partial class ItemManager : ItemRules
{
    /// <summary>Hears of one item, food or recipe: its id, and how many there are now.</summary>
    public event Action<int, int>? AddItemCallBack;

    /// <summary>Whole lists were replaced.</summary>
    public event Action? AllItemSetingCallBack;

    public List<UserItem> UserItems { get; } = new(100);

    /// <summary>Each piece by itself.</summary>
    public List<UserEquipment> UserEquipments { get; } = new(100);

    public List<UserFood> UserFoods { get; } = new(100);

    public List<UserRecipe> UserRecipes { get; } = new(100);

    public List<int> HonoraryTitleIds { get; } = new(30);

    /// <summary>Items and recipes that have changed since the program's start.</summary>
    public HashSet<int> UpdatedItemIds { get; } = [];

    /// <summary>0 for what isn't counted.</summary>
    public int GetAmount(int id) => GetItemCategory(id) switch
    {
        ItemCategory.Item => GetAmountItem(id),
        ItemCategory.Recipe => GetAmountRecipe(id),
        ItemCategory.Equipment => GetAmountEquip(id),
        ItemCategory.Food => GetAmountFood(id),
        _ => 0,
    };

    /// <summary>How many can be handed over: recipes never.</summary>
    public int GetDeliverable(int id) => GetItemCategory(id) == ItemCategory.Recipe ? 0 : GetAmount(id);

    public int GetAmountItem(int id) => UserItems.Find(i => i.ItemId == id)?.Amount ?? 0;

    public int GetAmountFood(int id) => UserFoods.Find(f => f.FoodId == id)?.Amount ?? 0;

    /// <summary>How often it can still be used; 1 for one that never runs out.</summary>
    public int GetAmountRecipe(int id) => UserRecipes.Find(r => r.RecipeId == id) is { } recipe ? CountOf(recipe) : 0;

    /// <param name="isFashion">Only those worn for their looks, or only the others.</param>
    public int GetAmountEquip(int id, bool? isFashion = null) =>
        UserEquipments.FindAll(e => e.EquipmentId == id && (isFashion is null || e.IsFashion == isFashion)).Count;

    public List<UserEquipment> GetEquips(int id) => UserEquipments.FindAll(e => e.EquipmentId == id);

    /// <summary>What counts towards the bag's limit: medals and quest items don't.</summary>
    public int CalcUserItemCount()
    {
        var sum = 0;
        foreach (var item in UserItems)
            if (GetItemSubCategory(item.ItemId) is not (ItemSubCategory.Medal or ItemSubCategory.QuestItem))
                sum += System.Math.Max(item.Amount, 0);
        return sum;
    }

    public int CalcUserFoodCount()
    {
        var sum = 0;
        foreach (var food in UserFoods)
            sum += System.Math.Max(food.Amount, 0);
        return sum;
    }

    /// <summary>Adds what a capsule or a draw has brought. Only the servers know the records of pieces: those come with their next list.</summary>
    public void AddItemData(GeneralItem prize)
    {
        switch (prize.Category)
        {
            case ItemCategory.Item:
                AddItem(prize.Id, prize.Amount);
                break;
            case ItemCategory.Food:
                AddFood(prize.Id, prize.Amount);
                break;
            case ItemCategory.Recipe:
                AddRecipeData(new Item { Id = prize.Id, Num = prize.Amount });
                break;
        }
    }

    /// <summary>Adds what the room has given.</summary>
    public void AddItemData(IReadOnlyList<Item> getItems)
    {
        foreach (var item in getItems)
            if (GetItemCategory(item.Id) == ItemCategory.Item)
                AddItem(item.Id, item.Num);
            else if (GetItemCategory(item.Id) == ItemCategory.Recipe)
                AddRecipeData(item);
    }

    /// <summary>A paper recipe can be had once; the others bring so many uses more.</summary>
    public void AddRecipeData(Item item)
    {
        if (MasterDataManager.I.GetMasterRecipe(item.Id) is not { } master)
            return;
        var uses = master.UsageCount * item.Num;
        if (UserRecipes.Find(r => r.RecipeId == item.Id) is not { } held)
            UserRecipes.Add(new UserRecipe
            {
                RecipeId = item.Id, RemainingUsageCount = uses, IsPermanent = master.IsPermanent, CraftItemType = master.CraftItemType,
            });
        else if (master.RecipeCategory != PaperRecipe)
            held.RemainingUsageCount += uses;
    }

    /// <summary>One is eaten.</summary>
    public void SubFoodData(UserFood subUserFood)
    {
        if (UserFoods.Find(f => f.FoodId == subUserFood.FoodId) is not { } held)
            return;
        held.Amount--;
        if (held != subUserFood)
            subUserFood.Amount--;
        if (held.Amount < 1)
            UserFoods.Remove(held);
        else
            held.UpdatedAt = TimeManager.I.UtcNow();
        AddItemCallBack?.Invoke(held.FoodId, held.Amount);
    }

    public void SubGeneralItems(IReadOnlyList<UserGeneralItem> subItems)
    {
        foreach (var item in subItems)
            SubGeneralItem(item);
    }

    /// <summary>Takes what was sold or used up. Nobody is told.</summary>
    public void SubGeneralItem(UserGeneralItem subItem)
    {
        switch (subItem.Category)
        {
            case ItemCategory.Item when UserItems.Find(i => i.ItemId == subItem.TypeId) is { } item:
                if ((item.Amount -= subItem.Amount) < 1)
                    UserItems.Remove(item);
                break;
            case ItemCategory.Food when UserFoods.Find(f => f.Id == subItem.Id) is { } food:
                if ((food.Amount -= subItem.Amount) < 1)
                    UserFoods.Remove(food);
                break;
            case ItemCategory.Equipment:
                UserEquipments.RemoveAll(e => e.Id == subItem.Id);
                break;
        }
    }

    public void AddNewHonorayTitles(IReadOnlyList<int> ids)
    {
        var before = HonoraryTitleIds.Count;
        foreach (var id in ids)
            if (!HonoraryTitleIds.Contains(id))
                HonoraryTitleIds.Add(id);
        if (HonoraryTitleIds.Count > before && LocalPlayer.User() is { } user)
            user.OnGetHonoraryTitle();
    }

    static int CountOf(UserRecipe recipe) => recipe.IsPermanent ? 1 : recipe.RemainingUsageCount;

    void AddItem(int itemId, int amount)
    {
        if (UserItems.Find(i => i.ItemId == itemId) is not { } held)
            UserItems.Add(held = new UserItem { ItemId = itemId, Type = GetItemSubCategory(itemId) });
        held.Amount += amount;
        UpdatedItemIds.Add(itemId);
        Log.Info($"{held.Amount} of {itemId} in the bag");
        AddItemCallBack?.Invoke(itemId, held.Amount);
    }

    void AddFood(int foodId, int amount)
    {
        if (UserFoods.Find(f => f.FoodId == foodId) is not { } held)
            UserFoods.Add(held = new UserFood { FoodId = foodId });
        (held.Amount, held.UpdatedAt) = (held.Amount + amount, TimeManager.I.UtcNow());
        AddItemCallBack?.Invoke(foodId, held.Amount);
    }

    void LogItems() => Log.Info($"The bag holds {CalcUserItemCount()} things");
}

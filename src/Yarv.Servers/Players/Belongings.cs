/*
 * Keeps the player's stacks, recipes and pieces of equipment in PlayerState, and adds to them or
 * takes from them. Adding finds the stack or recipe by its id and makes one if there is none,
 * while a piece of equipment is a new entry each time and needs room. A stack that is used up
 * stays in its list with an amount of 0, so finding one doesn't mean that the player has any left.
 * Added amounts go through Sum, which stops at the largest int.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player holds: one stack for each kind of item and food, and pieces of equipment one by one.</summary>
sealed class Belongings(Player player)
{
    PlayerState State => player.State;
    WorldData World => player.Game.World;
    DateTime Now => player.Game.Clock.Now;

    /// <summary>How many of a thing the player holds.</summary>
    public int CountOf(int id) => ItemIds.Category(id) switch
    {
        ItemCategory.Item => State.Items.Find(stack => stack.ItemId == id)?.Amount ?? 0,
        ItemCategory.Food => State.Foods.Find(stack => stack.FoodId == id)?.Amount ?? 0,
        ItemCategory.Equipment => State.Equipments.Count(piece => piece.EquipmentId == id),
        ItemCategory.Recipe => UsesOf(State.Recipes.Find(recipe => recipe.RecipeId == id)),
        ItemCategory.Stamp => State.StampIds.Contains(id) ? 1 : 0,
        ItemCategory.HonoraryTitle => State.TitleIds.Contains(id) ? 1 : 0,
        _ => 0,
    };

    public void AddItem(int id, ItemSubCategory type, int amount)
    {
        var stack = State.Items.Find(stack => stack.ItemId == id);
        if (stack is null)
            State.Items.Add(stack = new UserItem { Id = player.NextId(), ItemId = id, Type = type });
        // An amount of 0 means a stack made just now or one used up before, so a thing that comes
        // back is marked as new again. This has to be asked before the amount rises.
        if (stack.Amount == 0)
            player.Inventory.MarkNew(id);
        stack.Amount = Sum(stack.Amount, amount);
        stack.UpdatedAt = Now;
    }

    public void AddFood(int id, int amount)
    {
        var stack = State.Foods.Find(stack => stack.FoodId == id);
        if (stack is null)
            State.Foods.Add(stack = new UserFood { Id = player.NextId(), FoodId = id });
        if (stack.Amount == 0)
            player.Inventory.MarkNew(id);
        stack.Amount = Sum(stack.Amount, amount);
        stack.UpdatedAt = Now;
    }

    /// <summary>Takes items or food that the player holds.</summary>
    public void Take(int id, int amount)
    {
        // Taking more than there is leaves 0 and reports nothing, so 5 taken from 3 gives 0;
        // whoever needs the full amount has to ask beforehand. Items are searched before food, and
        // an id found in neither changes nothing.
        if (State.Items.Find(stack => stack.ItemId == id) is { } items)
            (items.Amount, items.UpdatedAt) = (Math.Max(items.Amount - amount, 0), Now);
        else if (State.Foods.Find(stack => stack.FoodId == id) is { } food)
            (food.Amount, food.UpdatedAt) = (Math.Max(food.Amount - amount, 0), Now);
    }

    /// <summary>False if there is none left.</summary>
    public bool TakeFood(int id)
    {
        if (State.Foods.Find(stack => stack.FoodId == id && stack.Amount > 0) is not { } stack)
            return false;
        stack.Amount--;
        stack.UpdatedAt = Now;
        return true;
    }

    public void AddRecipe(int id, int amount)
    {
        var master = World.Recipes[id];
        var held = State.Recipes.Find(recipe => recipe.RecipeId == id);
        if (held is null)
        {
            State.Recipes.Add(held = new UserRecipe
            {
                Id = player.NextId(),
                RecipeId = id,
                IsNew = true,
                CraftItemType = master.CraftItemType,
                IsPermanent = master.IsPermanent,
            });
            player.Inventory.MarkNew(id);
        }

        // Uses add up: a recipe with 3 uses, received twice, brings 6. The product is reckoned as
        // a long so that it can't overflow before Sum caps it. A permanent recipe has no count to
        // raise.
        if (!held.IsPermanent)
            held.RemainingUsageCount = Sum(held.RemainingUsageCount, (long)master.UsageCount * amount);
    }

    /// <summary>How many more pieces of equipment the player can have.</summary>
    public int RoomForPieces => World[GeneralParamsGroupId.DefaultEquipmentInventoryMax] - State.Equipments.Count;

    /// <summary>A new piece, or null when there is no room for more.</summary>
    public UserEquipment? AddPiece(int id)
    {
        if (RoomForPieces < 1)
            return null;

        var master = World.Equipments[id];
        var piece = new UserEquipment
        {
            Id = player.NextId(),
            EquipmentId = id,
            Level = 1,
            IsFashion = IsInvisible(id),
            UpdatedAt = Now,
            BaseParams = master.BaseParams,
        };
        State.Equipments.Add(piece);
        player.Inventory.MarkNew(id);
        return piece;
    }

    /// <summary>
    /// A permanent recipe counts as 1, because AddRecipe doesn't keep a number of uses for it.
    /// </summary>
    static int UsesOf(UserRecipe? recipe) => recipe switch
    {
        null => 0,
        { IsPermanent: true } => 1,
        _ => recipe.RemainingUsageCount,
    };

    static bool IsInvisible(int id) => Enum.IsDefined((InvisibleFashion)id);

    /// <summary>
    /// Adding as long keeps the sum from wrapping round: 2147483640 and 100 give 2147483647.
    /// </summary>
    static int Sum(int held, long more) => (int)Math.Min(held + more, int.MaxValue);
}

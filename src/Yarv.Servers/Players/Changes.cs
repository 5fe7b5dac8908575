using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Remembers what the player holds, and tells afterwards what has changed since.</summary>
sealed class Changes(Player player)
{
    readonly Dictionary<int, int> items = player.State.Items.ToDictionary(static stack => stack.ItemId, static stack => stack.Amount);
    readonly Dictionary<int, int> foods = player.State.Foods.ToDictionary(static stack => stack.FoodId, static stack => stack.Amount);
    readonly Dictionary<int, int> recipes =
        player.State.Recipes.ToDictionary(static recipe => recipe.RecipeId, static recipe => recipe.RemainingUsageCount);
    readonly long[] pieces = [.. player.State.Equipments.Select(static piece => piece.Id)];
    readonly HashSet<long> presents = [.. player.State.Presents.Select(static present => present.Id)];

    /// <summary>With their new totals, 0 for what is used up.</summary>
    public List<UserItem> Items => player.State.Items.FindAll(stack => Differs(items, stack.ItemId, stack.Amount));

    public List<UserFood> Foods => player.State.Foods.FindAll(stack => Differs(foods, stack.FoodId, stack.Amount));

    public List<UserRecipe> Recipes => player.State.Recipes.FindAll(recipe => Differs(recipes, recipe.RecipeId, recipe.RemainingUsageCount));

    /// <summary>All of them, or null if they are the same: clients put the list in the place of their own.</summary>
    public List<UserEquipment>? Equipments =>
        player.State.Equipments.Select(static piece => piece.Id).SequenceEqual(pieces) ? null : player.State.Equipments;

    /// <summary>What there was no room for.</summary>
    public List<GeneralItem> Presents => [.. player.State.Presents.Where(present => !presents.Contains(present.Id)).Select(static present => present.Item)];

    static bool Differs(Dictionary<int, int> before, int id, int amount) => !before.TryGetValue(id, out var held) || held != amount;
}

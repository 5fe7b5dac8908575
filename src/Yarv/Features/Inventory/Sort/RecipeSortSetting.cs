/*
 * Shared base of the recipe lists whose keys also read the product. It gives them a common key by
 * user recipe id and a fixed order for ties.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>For lists of recipes with what they make.</summary>
public abstract class RecipeSortSetting<TProduct>(
    string saveKeyPrefix, SortKey<(UserRecipe User, MasterRecipe Master, TProduct Product)>[] keys, params SortFilter[] filters)
    : ListSortSetting<(UserRecipe User, MasterRecipe Master, TProduct Product)>(saveKeyPrefix, keys, filters)
{
    protected static SortKey<(UserRecipe User, MasterRecipe Master, TProduct Product)> UserRecipeId { get; } =
        new("入手順", SortType.GetOrder, static item => item.User.Id);

    /// <summary>
    /// Two recipes with equal keys, say both of rarity 3, go by ascending master id even when the
    /// list is descending.
    /// </summary>
    protected override int CompareTies(
        (UserRecipe User, MasterRecipe Master, TProduct Product) x, (UserRecipe User, MasterRecipe Master, TProduct Product) y) =>
        x.Master.Id.CompareTo(y.Master.Id);
}

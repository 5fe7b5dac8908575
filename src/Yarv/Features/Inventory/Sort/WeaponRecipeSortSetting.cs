/*
 * Gives weapon recipes their sort keys and a filter by element; the keys written out here read the
 * weapon that a recipe makes, not the recipe.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Recipes for weapons. The list has a tab for each type.</summary>
public sealed class WeaponRecipeSortSetting() : RecipeSortSetting<MasterEquipment>("weaponrecipe",
[
    UserRecipeId,
    new("シリーズ", SortType.Series, static item => item.Product.SeriesId),
    new("攻撃", SortType.Attack, static item => item.Product.BaseParams?.Atk ?? 0),
    new("属性攻撃", SortType.ElementAttack, static item => item.Product.ElementValue),
    new("レアリティ", SortType.Rarity, static item => item.Product.Rarity),
], SortFilters.Elements())
{
    /// <summary>
    /// The index has to match the place of the elements' filter among those the base class holds.
    /// </summary>
    public SortFilter Elements => Filters[0];

    protected override bool IsEnabled((UserRecipe User, MasterRecipe Master, MasterEquipment Product) item) =>
        Elements.IsEnabled((int)item.Product.ElementType);
}

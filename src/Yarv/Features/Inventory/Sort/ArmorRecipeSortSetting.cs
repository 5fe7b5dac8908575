/*
 * Sorts armour recipes by the values of the piece they make, and hides those whose element or
 * gender limit is switched off. The keys read the plain master values, without any growth.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Recipes for hats and clothes.</summary>
public sealed class ArmorRecipeSortSetting() : RecipeSortSetting<MasterEquipment>("armorrecipe",
[
    UserRecipeId,
    new("シリーズ", SortType.Series, static item => item.Product.SeriesId),
    new("防御", SortType.Defense, static item => item.Product.BaseParams?.Def ?? 0),
    new("属性カット", SortType.ElementCut, static item => item.Product.ResValue),
    new("レアリティ", SortType.Rarity, static item => item.Product.Rarity),
], SortFilters.Elements(), SortFilters.Genders())
{
    /// <summary>
    /// The index follows the order in which the filters are handed to the base constructor.
    /// </summary>
    public SortFilter Elements => Filters[0];

    public SortFilter GenderLimits => Filters[1];

    protected override bool IsEnabled((UserRecipe User, MasterRecipe Master, MasterEquipment Product) item) =>
        Elements.IsEnabled((int)item.Product.ElementType) && GenderLimits.IsEnabled(item.Product.GenderLimit);
}

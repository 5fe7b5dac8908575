using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Recipes for items.</summary>
public sealed class MatRecipeSortSetting() : RecipeSortSetting<MasterItem>(
    "matrecipe", [UserRecipeId, new("シリーズ", SortType.Series, static item => item.Product.SeriesId)]);

using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Recipes for dishes.</summary>
public sealed class FoodRecipeSortSetting() : RecipeSortSetting<MasterFood>("foodrecipe",
[
    UserRecipeId,
    new("HP回復量", SortType.Recovery, static item => FoodSortSetting.Strength(item.Product, item.Product.RecoverHpVal)),
    new("SP回復量", SortType.Recovery, static item => FoodSortSetting.Strength(item.Product, item.Product.RecoverSpVal)),
]);

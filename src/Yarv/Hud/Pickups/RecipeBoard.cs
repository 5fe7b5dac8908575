using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Recipes are carved into boards of two colours, or written on paper, which shows none.</summary>
static class RecipeBoard
{
    const int Brown = 2;
    const int Blue = 3;

    /// <param name="id">Of the recipe; all else has no board.</param>
    public static (bool IsBrown, bool IsBlue) Of(int id, ItemCategory category)
    {
        var kind = category == ItemCategory.Recipe ? MasterDataManager.I.MasterDataRecipes.Get(id)?.RecipeCategory : null;
        return (kind == Brown, kind == Blue);
    }
}

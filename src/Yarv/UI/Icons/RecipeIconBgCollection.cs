using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a recipe is written on: paper, a brown board, a blue one, one for fashion.</summary>
public sealed class RecipeIconBgCollection : SpriteCollection
{
    public Sprite? Get(MasterRecipe recipe) => GetByIndex(System.Math.Max(recipe.RecipeCategory - 1, 0));
}

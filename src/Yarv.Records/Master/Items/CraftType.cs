/*
 * The kinds of crafting that a MasterRecipe can name; Any is -1, apart from the positive values of
 * the single kinds.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum CraftType
{
    Forge = 1,
    Sewing = 2,
    WoodWork = 3,
    Cooking = 4,
    Alchemy = 5,
    Any = -1,
}

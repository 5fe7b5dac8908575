using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/change-recipe-to-existing")]
public partial class CraftChangeRecipeToExistingApi : ProtoGenApi<CraftChangeRecipeToExistingApiResponse>;

/// <summary>Tells that the player has seen the new recipes of a kind.</summary>
[Model]
public partial class CraftChangeRecipeToExistingApiParam
{
    [Key(1)] public ItemSubCategory RecipeType { get; set; }

    /// <summary>The kind of weapon or armour; none for the other recipes.</summary>
    [Key(2)] public ItemSubCategory CraftItemType { get; set; }
}

[Model]
public partial class CraftChangeRecipeToExistingApiResponse;

using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A recipe of the player's, and what it makes.</summary>
/// <param name="Product">A row of items, food or equipment.</param>
public sealed record RecipeEntry(UserRecipe User, MasterRecipe Master, object Product)
{
    public bool IsUsable => Master.IsPermanent || User.RemainingUsageCount > 0;

    /// <summary>None for what the tables don't know.</summary>
    public static RecipeEntry? Of(UserRecipe user)
    {
        var tables = MasterDataManager.I;
        if (tables.GetMasterRecipe(user.RecipeId) is not { } master)
            return null;
        object? product = master.CraftItemCategory switch
        {
            ItemCategory.Item => tables.GetMasterDataItem(master.CraftItemId),
            ItemCategory.Food => tables.GetMasterFood(master.CraftItemId),
            ItemCategory.Equipment => tables.GetMasterDataEquipment(master.CraftItemId),
            _ => null,
        };
        return product is null ? null : new(user, master, product);
    }
}

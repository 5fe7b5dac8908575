using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What one craft takes of a material, and what the player has of it.</summary>
public abstract class MaterialData(GeneralItem item, int posNum)
{
    public GeneralItem Item => item;

    public int PosNum => posNum;

    /// <summary>For how many crafts there is enough.</summary>
    public int Limit => item.Amount < 1 ? int.MaxValue : posNum / item.Amount;

    public bool IsEnough => Limit > 0;

    /// <summary>Null for what nothing can be made from.</summary>
    public static MaterialData? Of(GeneralItem material, ItemManager owned) => material.Category switch
    {
        ItemCategory.Item => new ItemMaterialData(
            material, owned.UserItems.Find(stack => stack.ItemId == material.Id)?.Id ?? 0, owned.GetAmountItem(material.Id)),
        ItemCategory.Food => new ItemMaterialData(
            material, owned.UserFoods.Find(stack => stack.FoodId == material.Id)?.Id ?? 0, owned.GetAmountFood(material.Id)),
        ItemCategory.Equipment => new EquipMaterialData(
            material, owned.UserEquipments.FindAll(piece => piece.EquipmentId == material.Id && !piece.IsFashion)),
        _ => null,
    };

    /// <summary>The player has all that the recipe takes, but for the money.</summary>
    public static bool CheckCreateRecipe(MasterRecipe recipe, ItemManager owned) =>
        (recipe.Materials ?? []).TrueForAll(material => Of(material, owned) is { IsEnough: true });

    /// <summary>What is handed over for so many crafts.</summary>
    public abstract IEnumerable<UserGeneralItem> GetCraftMaterialData(int amount);

    protected UserGeneralItem Give(long id, int amount) => new() { Id = id, Category = item.Category, Type = item.Type, TypeId = item.Id, Amount = amount };
}
